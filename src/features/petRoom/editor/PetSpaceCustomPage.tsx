import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Platform, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CoupleObjetItemCheckMutation } from '#/__generated__/CoupleObjetItemCheckMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useMutationOnLeaving } from '#/app/graphql/useMutationOnLeaving';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { coupleObjetItemCheckMutation } from '#/operations/coupleObjet/CoupleObjet';
import { coupleObjetCheckUpdater } from '#/operations/coupleObjet/coupleObjetCheckUpdater';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { HEADER_HEIGHT } from '#/ui/layout';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { CoupleActiveObjetListOrganizer } from './CoupleActiveObjetListOrganizer';
import { ObjetListModalOrganizer } from './ObjetListModalOrganizer';
import { PetSpaceCustomPageHeader } from './PetSpaceCustomPageHeader';
import { PetSpacePreview } from './PetSpacePreview';
import { RoomTutorial } from './RoomTutorial';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';

const DESIGN_WIDTH = 375;

/** Where the couple furnishes its room: one chooses below and looks up. */
export function PetSpaceCustomPage() {
  const { previousScreen = '' } = usePageParams(ScreenName.PET_SPACE_CUSTOM_PAGE) ?? {};
  useEffect(() => {
    track(EventKey.PETSPACE_ENTER, { previous_screen: previousScreen });
  }, [previousScreen]);
  useMutationOnLeaving<CoupleObjetItemCheckMutation>(
    coupleObjetItemCheckMutation,
    coupleObjetCheckUpdater,
  );
  useFocusEffect(stopTrying);

  const { width, height } = useDimensions();
  const insets = useSafeAreaInsets();
  const gridHeight = 0.45 * height;
  const below = height - HEADER_HEIGHT - insets.top;
  // On low screens the room is drawn smaller, or it would reach into the grid.
  const roomHeight = below - Math.max(gridHeight, below / 2);
  const previewWidth = Math.min(width <= DESIGN_WIDTH ? 0.6 * width : 250, 0.75 * roomHeight);
  const statusBar = Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : 0;
  const sheetHeight = height - gridHeight - HEADER_HEIGHT - insets.top + insets.bottom + statusBar;

  const [isExplained, setIsExplained] = useState(false);
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <PetSpaceCustomPageHeader onPressTutorial={() => setIsExplained(true)} />
      <View style={styles.preview}>
        <SuspenseOrganizer>
          <PetSpacePreview previewWidth={previewWidth} />
        </SuspenseOrganizer>
      </View>
      <CoupleActiveObjetListOrganizer height={gridHeight} />
      <ObjetListModalOrganizer height={sheetHeight} />
      <RoomTutorial isVisible={isExplained} onClose={() => setIsExplained(false)} />
    </BackgroundImageView>
  );
}

/** Furniture is tried out on this page only. */
const stopTrying = () => () => usePetSpaceCustomPageStore.getState().resetSelectedPetSpaceObjet();

const styles = { preview: { flex: 1 } } as const;
