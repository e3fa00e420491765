import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView, type StyleProp, View, type ViewStyle } from 'react-native';
import { IconButton } from '../../../ui/buttons/IconButton';
import { ICONS } from '../../../ui/pictures/icons';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { StepTitle } from './StepTitle';

/** What an on-screen keyboard covers; wheels stand in the same place. */
const KEYBOARD_HEIGHT = 291;

type Props = {
  title: string;
  subTitle: string;
  children: ReactNode;
  isNextDisabled?: boolean;
  onPressNext: () => void;
  /** Stands where the keyboard of the other steps opens. */
  wheels?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** One question of the onboarding, with the way on right above the thumb. */
export function StepTemplate({
  title,
  subTitle,
  children,
  isNextDisabled = false,
  onPressNext,
  wheels,
  style,
}: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.step, style]}>
      <StepTitle title={title} subTitle={subTitle} />
      <View style={styles.answer}>{children}</View>
      <IconButton
        source={ICONS.BACK}
        size={32}
        tintColor={isNextDisabled ? colors.mono500 : colors.mono800}
        disabled={isNextDisabled}
        onPress={onPressNext}
        aria-label={t('common.next')}
        style={styles.next}
      />
      <View style={wheels ? styles.wheels : styles.keyboard}>{wheels}</View>
    </KeyboardAvoidingView>
  );
}

const styles = {
  step: { flex: 1 },
  answer: { flexGrow: 1, alignItems: 'center', paddingTop: 72 },
  next: {
    alignSelf: 'flex-end',
    marginRight: 24,
    marginBottom: 16,
    transform: [{ rotate: '180deg' }],
  },
  wheels: { height: KEYBOARD_HEIGHT, paddingTop: 30 },
  // Gives way to the real keyboard, which makes the page shorter.
  keyboard: { flexBasis: KEYBOARD_HEIGHT, flexShrink: 1, minHeight: 0 },
} as const;
