import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '../../../__generated__/CoupleInfoFragment.graphql';
import type { ObjetItemFragment$key } from '../../../__generated__/ObjetItemFragment.graphql';
import { EventKey } from '../../../app/analytics/eventNames';
import { ScreenName } from '../../../app/routes/routeNames';
import { coupleInfoFragment } from '../../../operations/couple/Couple';
import { objetItemFragment } from '../../../operations/objet/Objet';
import { ButtonPair } from '../../../ui/buttons/ButtonPair';
import { Touchable } from '../../../ui/buttons/Touchable';
import { POPUP_MARGIN_VALUE } from '../../../ui/layout';
import { IMAGES } from '../../../ui/pictures/shop';
import { PopupModal } from '../../../ui/popups/PopupModal';
import { Typography } from '../../../ui/text/Typography';
import { getRelativeSize } from '../../../ui/theme/getRelativeSize';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { Picture } from '../../../ui/views/Picture';
import { useCouple } from '../../couple/useCouple';
import { ObjetImage } from '../../petRoom/ObjetImage';
import { ObjetItemPopupBox } from '../../petRoom/ObjetItemPopupBox';
import { ObjetPrice } from '../../petRoom/offer/ObjetPrice';
import { trackObjet } from '../../petRoom/trackObjet';
import { useCommonPicture } from '../../petRoom/useCommonPicture';
import { ResourcesLink } from '../ResourcesLink';
import { ObjetPurchasePopupBoxForTest } from './ObjetPurchasePopupBoxForTest';

const SCREEN = 'ShopPage';

/** A piece to buy. Once bought it stays and says where it is. */
export function RecommendedObjetItemOrganizer({
  objetFragmentKey,
}: {
  objetFragmentKey: ObjetItemFragment$key;
}) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { scale, main } = usePairloTheme().theme;
  const sized = (value: number) => getRelativeSize(value, scale);
  const { pebble } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const objet = useFragment(objetItemFragment, objetFragmentKey);
  const { hasOwned, price, position, title, description, theme } = objet;
  const source = useCommonPicture(objet.image);
  const isPebblesLacked = pebble == null || pebble < price;

  const [popup, setPopup] = useState<'offer' | 'owned'>();
  const close = () => setPopup(undefined);
  const open = () => {
    setPopup(hasOwned ? 'owned' : 'offer');
    if (!hasOwned)
      trackObjet(EventKey.OBJET_PURCHASE_POPUP_PAGEVIEW, objet, { current_screen: SCREEN });
  };

  return (
    <>
      <Touchable
        activeOpacity={0.7}
        onPress={open}
        style={[styles.box, { width: sized(120), height: sized(120) }]}
      >
        <Picture
          source={IMAGES.BACKGROUND_ITEM_BUTTON_BOX}
          resizeMode="stretch"
          style={[StyleSheet.absoluteFill, styles.face]}
        />
        <ObjetImage
          source={source}
          width={55}
          height={55}
          shouldPlaySpriteImage={false}
          style={hasOwned && styles.pale}
        />
        <Typography
          variant="body4"
          numberOfLines={2}
          style={[styles.title, { color: hasOwned ? main.colors.mono600 : main.colors.mono800 }]}
        >
          {title}
        </Typography>
        {hasOwned ? (
          <>
            <Typography variant="body4" style={[styles.owned, { color: main.colors.mono600 }]}>
              {t('sp1102.complete')}
            </Typography>
            <Picture
              source={IMAGES.OBJET_OWNED_MARK}
              style={[styles.mark, { width: sized(50), height: sized(50) }]}
            />
          </>
        ) : (
          <ObjetPrice price={price} />
        )}
      </Touchable>
      <PopupModal visible={popup === 'offer'} label={title} onBack={close} style={styles.popup}>
        <ObjetPurchasePopupBoxForTest
          mainTitle={title}
          themeTitle={theme.title}
          objetPosition={position}
          source={source}
          description={description}
          amount={price}
          isPebblesLacked={isPebblesLacked}
          onClose={close}
          onConfirm={() => {
            close();
            navigation.navigate(ScreenName.OBJET_PURCHASE_PAGE, {
              objetItemFragmentKey: objetFragmentKey,
              previousScreen: SCREEN,
            });
          }}
          renderExternalNavigationLink={() => isPebblesLacked && <ResourcesLink onPress={close} />}
        />
      </PopupModal>
      <PopupModal visible={popup === 'owned'} label={title} onBack={close} style={styles.popup}>
        <ObjetItemPopupBox
          mainTitle={theme.title}
          source={source}
          title={title}
          description={description}
          renderButtonGroup={() => (
            <ButtonPair
              width={140}
              left={{ title: t('common.close'), onPress: close }}
              right={{
                title: t('objet.stylePetSpaceButtonTitle'),
                onPress() {
                  close();
                  navigation.navigate(ScreenName.PET_SPACE_CUSTOM_PAGE, { previousScreen: SCREEN });
                },
              }}
            />
          )}
        />
      </PopupModal>
    </>
  );
}

const styles = {
  box: { alignItems: 'center', paddingTop: 9 },
  face: { width: '100%', height: '100%' },
  pale: { opacity: 0.5 },
  title: { marginTop: 2, paddingHorizontal: 8 },
  owned: { marginTop: 6 },
  mark: { position: 'absolute', top: -4, right: -2 },
  popup: { paddingHorizontal: POPUP_MARGIN_VALUE },
} as const;
