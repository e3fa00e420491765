/*
 * Shows the last step: the pet, the time that was set and a button to leave. The step is mounted
 * together with the others, so it waits for isSelectedPage before it asks for the notification
 * permission. Unless the answer is 'granted', a notice opens over the step and offers the way to
 * the settings.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useFragment } from 'react-relay';
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { petInfoFragment } from '#/operations/pet/Pet';
import { push } from '#/platform/push';
import { Button } from '#/ui/buttons/Button';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { SubHeader } from '#/ui/headers/SubHeader';
import { IMAGES } from '#/ui/pictures/images';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { MarkedText } from '#/ui/text/MarkedText';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import { PairloTimeBaseModal } from './PairloTimeBaseModal';
import { usePairloTimeStore } from './usePairloTimeStore';

type Props = {
  onPressLeave: () => void;
  couple: NonNullable<CoupleQuery$data['couple']>;
  /**
   * True while the pager stands on this step. Being mounted does not mean being seen, since the
   * pager also mounts the steps that are out of view.
   */
  isSelectedPage: boolean;
};

/** The time is set, and a user with notifications off hears what that means. */
export function PairloTimeCompletedContext({ onPressLeave, couple, isSelectedPage }: Props) {
  const { t } = useTranslation();
  // Null or a former choice is possible while another step is in view; the selector renders this
  // step again when the value changes.
  const pairloTime = usePairloTimeStore((state) => state.selectedLocalTime);
  // A couple may have no active pet. The fragment then has no key and yields nothing, which is why
  // the sprite below is read with a question mark.
  const pet = useFragment<PetInfoFragment$key>(petInfoFragment, couple.activePet?.pet);
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);

  // The hook has to stand on the left. Behind isSelectedPage it would be skipped while that is
  // false, and React needs the same hooks in every render.
  const isInSight = useIsFocused() && isSelectedPage;
  // Asks each time the step comes into sight, so coming back from another screen asks again, and
  // 'granted' then closes a notice that was open. If the question itself fails, the notice stays
  // as it was.
  useEffect(() => {
    if (!isInSight) return;
    push.getPermission().then(
      (permission) => setIsNoticeOpen(permission !== 'granted'),
      () => {},
    );
  }, [isInSight]);

  const text = `${t('pairloTime.finalText1')}\n${t('pairloTime.finalText2', { pairloTime })}`;
  return (
    <>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.page}>
        <SubHeader title={LOGOTYPES.SETTING} />
        <Typography variant="title1Bold" role="heading" style={styles.title}>
          {t('pairloTime.finalTitle')}
        </Typography>
        <View style={styles.pet}>
          <PetSkinSpriteSheet fragmentKey={pet?.spriteDetailStatus.status2} />
          <MarkedText variant="body1Regular" markedVariant="body1Bold">
            {text}
          </MarkedText>
        </View>
        <Button title={t('common.confirm')} width={270} onPress={onPressLeave} />
      </SafeAreaView>

      <PairloTimeBaseModal
        isOpen={isNoticeOpen}
        label={t('pairloTime.notificationPopupTitle')}
        onClose={() => setIsNoticeOpen(false)}
      >
        <Typography variant="body1Bold" role="heading">
          {t('pairloTime.notificationPopupTitle')}
        </Typography>
        <Picture source={IMAGES.ALARM_DISABLED} resizeMode="contain" style={styles.alarm} />
        <Typography variant="body2Regular" style={styles.notificationText}>
          {t('pairloTime.notificationPopupText')}
        </Typography>
        <ButtonPair
          width={140}
          textVariant="body3Bold"
          left={{ title: t('common.doLater'), onPress: () => setIsNoticeOpen(false) }}
          right={{
            title: t('pairloTime.allowNotification'),
            // Closes first, so that the notice is gone when the user comes back from the settings.
            // Nothing here waits for the outcome there.
            onPress: () => {
              setIsNoticeOpen(false);
              push.openSettings();
            },
          }}
        />
      </PairloTimeBaseModal>
    </>
  );
}

/**
 * The pet's part grows into all the free height, which keeps the button at the bottom.
 */
const styles = {
  page: { flex: 1, alignItems: 'center', paddingBottom: 54 },
  title: { marginTop: 40 },
  pet: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  alarm: { width: 150, height: 150 },
  notificationText: { marginTop: 10, marginBottom: 22 },
} as const;
