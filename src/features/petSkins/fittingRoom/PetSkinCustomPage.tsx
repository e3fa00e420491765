/*
 * Holds the state of the fitting room and lays out the pet, the tabs of owned outfits, the shop
 * button and the preview. What the pet wears and what the user has picked are kept apart, and the
 * selection derived from them goes through the context to the pet and the lists. Picking changes
 * only local state; the check button hands the pick to useDressing, which sends it and leaves the
 * page. The tab index is shared by the titles and the swiped pages, so a tap and a swipe stay in
 * step.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CouplePetSkinCheckMutation } from '#/__generated__/CouplePetSkinCheckMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useMutationOnLeaving } from '#/app/graphql/useMutationOnLeaving';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { PetSkinPreviewPopup } from '#/features/petSkins/PetSkinPreviewPopup';
import {
  couplePetSkinCheckMutation,
  couplePetSkinFragment,
} from '#/operations/couplePetSkin/CouplePetSkin';
import { couplePetSkinCheckUpdater } from '#/operations/couplePetSkin/couplePetSkinCheckUpdater';
import { FloatingImageButton } from '#/ui/buttons/FloatingImageButton';
import { IconButton } from '#/ui/buttons/IconButton';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { SwipedTabs } from '#/ui/pager/SwipedTabs';
import { TabTitles } from '#/ui/pager/TabTitles';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { IMAGES } from '#/ui/pictures/petSkins';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { ActiveCouplePetSkinOrganizer } from './ActiveCouplePetSkinOrganizer';
import { FittingRoomProvider, keyOf, type Selection } from './fittingRoomContext';
import { PetSkinListTabOrganizer } from './PetSkinListTabOrganizer';
import { useDressing } from './useDressing';
import { useTabArea } from './useTabArea';

/**
 * Matched by position with the titles built in the component: index 1 is 'S' here and the S tier
 * title there. Change the order or length of both together.
 */
const VARIANTS = ['ALL', 'S', 'A', 'B'] as const;

/** The couple dresses its pet in what it owns. */
export function PetSkinCustomPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { theme } = usePairloTheme();
  const { colors } = theme.main;
  // The panel's height comes from the same hook that sizes the pet, so the space left for the pet
  // is worked out from this very number.
  const { height } = useTabArea();
  // Undefined until the loaded pet reports through setWorn, and updated whenever a different worn
  // outfit is reported.
  const [worn, setWorn] = useState<Selection>();
  // Undefined until the user presses a cell. A takeOff pick is an object as well, so choosing no
  // outfit still counts as a pick.
  const [picked, setPicked] = useState<Selection>();
  // A pick wins over what is worn. If outfit A is worn and B is picked, B is shown, and it stays
  // shown even when the worn outfit changes to C; without a pick the page would follow to C.
  const selection = picked ?? worn;
  const [tab, setTab] = useState(0);
  // Turned on from any of the tabs by pressing the outfit that is already selected. One popup
  // serves them all.
  const [isPreviewed, setIsPreviewed] = useState(false);
  // Gets the pick and not the selection, so confirming an untouched room sends no mutation and
  // just goes back.
  const [dress, isDressing] = useDressing(picked);
  // Read here for the preview popup, which shows the selection whether it was picked or is merely
  // worn. It is null for takeOff and before anything has loaded.
  const chosen = useFragment(couplePetSkinFragment, keyOf(selection));
  useMutationOnLeaving<CouplePetSkinCheckMutation>(
    couplePetSkinCheckMutation,
    couplePetSkinCheckUpdater,
  );
  // The empty dependency list ties the event to the page's mount, so picks and tab turns do not
  // send it again.
  useEffect(() => {
    track(EventKey.PETSKIN_FITTING_ROOM_ENTER);
  }, []);

  const titles = [t('petSkin.allTier'), t('petSkin.STier'), t('petSkin.ATier'), t('petSkin.BTier')];
  // The lists write only the pick and the pet writes only what is worn. Merging the two setters
  // would let a report from the store overwrite the user's choice.
  const room = {
    selectedCouplePetSkin: selection,
    setSelectedCouplePetSkin: setPicked,
    setWorn,
  };
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.FITTING_ROOM}
        backIcon={ICONS.BACK}
        onPressBackIcon={() => navigation.goBack()}
      />
      <FittingRoomProvider value={room}>
        <ActiveCouplePetSkinOrganizer />
        <View
          style={[
            styles.panel,
            { height, backgroundColor: colors.waitingFill, borderColor: colors.hairline },
          ]}
        >
          <View style={styles.bar}>
            <TabTitles
              titles={titles}
              index={tab}
              onTurn={setTab}
              textSize="body1"
              style={styles.titles}
            />
            <IconButton
              source={ICONS.CHECK}
              aria-label={t('common.confirm')}
              activeOpacity={0.7}
              onPress={dress}
            />
          </View>
          <SwipedTabs index={tab} onTurn={setTab} isLazy>
            {VARIANTS.map((variant) => (
              <PetSkinListTabOrganizer
                key={variant}
                variant={variant}
                setIsPetSkinPopupVisible={setIsPreviewed}
              />
            ))}
          </SwipedTabs>
        </View>
      </FittingRoomProvider>
      <View style={styles.shop}>
        <FloatingImageButton
          source={IMAGES.SHOP}
          size={70}
          aria-label={t('petSkin.browse')}
          onPress={() =>
            navigation.dispatch(
              push(ScreenName.SHOP_PAGE, {
                prevPage: 'pet_skin_custom_page',
                tab: ShopPageTabName.STYLE,
              }),
            )
          }
        />
      </View>
      <PetSkinPreviewPopup
        fragmentKey={chosen?.item ?? null}
        isVisible={isPreviewed}
        onPressConfirm={() => setIsPreviewed(false)}
      />
      <LoadingView visible={isDressing} />
    </BackgroundImageView>
  );
}

/**
 * The panel clips its children, otherwise the lists would show past the rounded upper corners. The
 * shop button is positioned absolutely and floats over the panel without taking room from it.
 */
const styles = {
  panel: {
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 8,
    paddingRight: 14,
  },
  titles: { flex: 1, maxWidth: 310 },
  shop: { position: 'absolute', right: 18, bottom: 30 },
} as const;
