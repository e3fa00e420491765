import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { navigationRef } from '#/app/routes/navigationRef';
import { ScreenName } from '#/app/routes/routeNames';
import { toLanguageCode } from '#/locales/i18n';
import {
  couple_MeAndPartnerFragment,
  coupleInfoFragment,
  coupleQuery,
} from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { APP_MAX_WIDTH } from '#/ui/layout';
import { IMAGES } from '#/ui/pictures/images';
import { PopupModal } from '#/ui/popups/PopupModal';
import { SelectPopupBox } from '#/ui/popups/SelectPopupBox';
import { askForStoreReview } from './askForStoreReview';

/** Asks for a review in the store. Who declines may tell us what is wrong. */
export function ReviewOrganizer({ onFinishReview }: { onFinishReview: () => void }) {
  const { t } = useTranslation();
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {}, { fetchPolicy: 'store-only' });
  const info = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple ?? null);
  const partners = useFragment<Couple_MeAndPartnerFragment$key>(
    couple_MeAndPartnerFragment,
    couple ?? null,
  );
  const [isVisible, setIsVisible] = useState(true);
  const [isDeclined, setIsDeclined] = useState(false);
  const [isFormWanted, setIsFormWanted] = useState(false);

  const finish = () => {
    try {
      keyValueStorage.set(STORAGE.REVIEW, true);
    } catch {
      // A full phone asks once more.
    }
    setIsVisible(false);
  };
  const review = async () => {
    await askForStoreReview();
    track(EventKey.REVIEW_POPUP_CONFIRM_CLICK);
    finish();
  };
  const leave = () => {
    onFinishReview();
    if (!isFormWanted) return;
    const uri = EXTERNAL_LINK.REVIEW_FEEDBACK[toLanguageCode(info?.locale)];
    navigationRef.navigate(ScreenName.WEB_PAGE, { uri });
  };

  const title = isDeclined
    ? t('sp0307.reviewNegativeTitle')
    : t('sp0307.reviewTitle', { opponent: getNickname(partners?.partner) });
  return (
    <PopupModal visible={isVisible} label={title} shade="rgba(0, 0, 0, 0.35)" onHide={leave}>
      <View style={styles.card}>
        {isDeclined ? (
          <SelectPopupBox
            title={title}
            description={t('sp0307.reviewNegativeDescription')}
            leftButtonTitle={t('common.doLater')}
            onPressLeft={finish}
            rightButtonTitle={t('sp0307.feedbackButtonTitle')}
            onPressRight={() => {
              setIsFormWanted(true);
              finish();
            }}
          />
        ) : (
          <SelectPopupBox
            source={IMAGES.STORE_REVIEW}
            styles={{ title: styles.question, image: styles.picture }}
            title={title}
            description={t('sp0307.reviewPositiveDescription')}
            leftButtonTitle={t('quit.quitAlertCancel')}
            onPressLeft={() => setIsDeclined(true)}
            rightButtonTitle={t('review.cheerUp')}
            onPressRight={review}
          />
        )}
      </View>
    </PopupModal>
  );
}

const styles = {
  card: { width: '100%', maxWidth: APP_MAX_WIDTH },
  // Breaks the line before the app's name.
  question: { maxWidth: 240 },
  // From edge to edge of the card.
  picture: { alignSelf: 'stretch', width: 'auto', marginHorizontal: -20 },
} as const;
