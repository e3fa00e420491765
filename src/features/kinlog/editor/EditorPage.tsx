import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView } from 'react-native';
import { KinlogInputStepContainer } from '#/features/calendar/steps/KinlogInputStepContainer';
import type { StepViewerType } from '#/features/calendar/steps/stepSprites';
import { useBack } from '#/platform/backButton';
import { IconButton } from '#/ui/buttons/IconButton';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';

type Props = { step: StepViewerType; isSaving?: boolean; children: ReactNode };

/** One step, with the way out of all of them at its upper right. While it saves, there is none. */
export function EditorPage({ step, isSaving = false, children }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  useBack(isSaving, () => {});
  useEffect(() => {
    if (!isSaving) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [isSaving, navigation]);
  return (
    <BackgroundImageView edges={['top']}>
      <KeyboardAvoidingView {...{ inert: isSaving }} behavior="padding" style={styles.page}>
        <IconButton
          source={ICONS.LEAVE}
          size={32}
          aria-label={t('common.close')}
          onPress={() => navigation.getParent()?.goBack()}
          style={styles.close}
        />
        <KinlogInputStepContainer step={step}>{children}</KinlogInputStepContainer>
      </KeyboardAvoidingView>
      <LoadingView visible={isSaving} />
    </BackgroundImageView>
  );
}

const styles = {
  page: { flex: 1 },
  close: { position: 'absolute', top: 10, right: 14, zIndex: 1 },
} as const;
