import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView } from 'react-native';
import { KinlogInputStepContainer } from '#/features/calendar/steps/KinlogInputStepContainer';
import type { StepViewerType } from '#/features/calendar/steps/stepSprites';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';

type Props = { step: StepViewerType; children: ReactNode };

/** One step, with the way out of all of them at its upper right. */
export function EditorPage({ step, children }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <BackgroundImageView edges={['top']}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <IconButton
          source={ICONS.LEAVE}
          size={32}
          aria-label={t('common.close')}
          onPress={() => navigation.getParent()?.goBack()}
          style={styles.close}
        />
        <KinlogInputStepContainer step={step}>{children}</KinlogInputStepContainer>
      </KeyboardAvoidingView>
    </BackgroundImageView>
  );
}

const styles = {
  page: { flex: 1 },
  close: { position: 'absolute', top: 10, right: 14, zIndex: 1 },
} as const;
