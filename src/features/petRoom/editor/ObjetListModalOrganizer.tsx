import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { placeName } from '#/features/petRoom/placeName';
import { ObjetType } from '#/operations/petSpace/objetType';
import { FloatingImageButton } from '#/ui/buttons/FloatingImageButton';
import { IconButton } from '#/ui/buttons/IconButton';
import { SwipedTabs } from '#/ui/pager/SwipedTabs';
import { TabTitles } from '#/ui/pager/TabTitles';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BuyableObjetListTab } from './BuyableObjetListTab';
import { CoupleObjetListTab } from './CoupleObjetListTab';
import { RoomSheet } from './RoomSheet';
import { SpecialObjetListTab } from './SpecialObjetListTab';
import { useCandidate } from './useCandidate';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';
import { useRoomChange } from './useRoomChange';

/** What can stand at the chosen place. The room above shows it before it is applied. */
export function ObjetListModalOrganizer({ height }: { height: number }) {
  const { t } = useTranslation();
  const selection = usePetSpaceCustomPageStore((state) => state.selectedPetSpaceObjet);
  // A purchase may have opened a second editor above the first.
  const position = useIsFocused() ? selection.position : undefined;
  const reset = usePetSpaceCustomPageStore((state) => state.resetSelectedPetSpaceObjet);
  const [index, setIndex] = useState(0);

  // While the sheet sinks, it still shows its place.
  const [shown, setShown] = useState(position);
  if (position && position !== shown) setShown(position);

  return (
    <RoomSheet
      visible={Boolean(position)}
      label={shown ? t(placeName(shown)) : ''}
      height={height}
      onBack={reset}
    >
      {shown && (
        <SuspenseOrganizer>
          <Choice position={shown} index={index} onTurn={setIndex} onClose={reset} />
        </SuspenseOrganizer>
      )}
    </RoomSheet>
  );
}

type Props = {
  position: ObjetType;
  index: number;
  onTurn: (index: number) => void;
  onClose: () => void;
};

function Choice({ position, index, onTurn, onClose }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const navigation = useNavigation();
  const { place, empty } = useRoomChange();
  const { placed, candidate } = useCandidate(position);

  const turn = (next: number) => {
    if (next === index) return;
    onTurn(next);
    track(EventKey.PETSPACE_TAP_PAGEVIEW, { tap_type: next === 0 ? 'have' : 'buy' });
  };
  const apply = () => {
    // A second press finds the sheet on its way down.
    if (!usePetSpaceCustomPageStore.getState().selectedPetSpaceObjet.position) return;
    if (candidate && candidate.id !== placed?.id) place(position, candidate.id);
    if (!candidate && placed) empty(position);
    onClose();
  };
  const openShop = () => {
    onClose();
    navigation.dispatch(push(ScreenName.SHOP_PAGE, { tab: ShopPageTabName.STYLE }));
  };

  return (
    <>
      <View style={[styles.bar, { borderBottomColor: colors.hairline }]}>
        <TabTitles
          titles={[t('sp1402.own'), t('sp1402.buy')]}
          index={index}
          onTurn={turn}
          style={styles.tabs}
        />
        <IconButton source={ICONS.CHECK} aria-label={t('common.confirm')} onPress={apply} />
      </View>
      <SwipedTabs index={index} onTurn={turn}>
        <SuspenseOrganizer>
          <CoupleObjetListTab key={position} position={position} isFocused={index === 0} />
        </SuspenseOrganizer>
        {position === ObjetType.SPECIAL ? (
          <SpecialObjetListTab isFocused={index === 1} onPress={openShop} />
        ) : (
          <SuspenseOrganizer>
            <BuyableObjetListTab key={position} position={position} isFocused={index === 1} />
          </SuspenseOrganizer>
        )}
      </SwipedTabs>
      <View style={styles.shop}>
        <FloatingImageButton
          source={IMAGES.SHOP}
          size={70}
          aria-label={t('sp1402.buy')}
          onPress={openShop}
        />
      </View>
    </>
  );
}

const styles = {
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    borderBottomWidth: 1,
  },
  tabs: { flex: 1, maxWidth: 300, marginBottom: -1 },
  shop: { position: 'absolute', right: 16, bottom: 24 },
} as const;
