import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Space } from '#/ui/views/FittedColumn';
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

  // An open keyboard makes the page lower, and takes as much of the room kept for it.
  const [{ height, fullHeight }, setHeights] = useState({ height: 0, fullHeight: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHeights((known) => ({
      height: layout.height,
      fullHeight: Math.max(layout.height, known.fullHeight),
    }));
  const keptRoom = Math.max(KEYBOARD_HEIGHT - (fullHeight - height), 0);

  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.fill, style]}>
      <View onLayout={onLayout} style={styles.fill}>
        <StepTitle title={title} subTitle={subTitle} />
        <View style={styles.answer}>
          <Space height={69} />
          {children}
          <IconButton
            source={ICONS.BACK}
            size={32}
            tintColor={isNextDisabled ? colors.mono500 : colors.mono800}
            disabled={isNextDisabled}
            onPress={onPressNext}
            aria-label={t('common.next')}
            style={styles.next}
          />
        </View>
        <View style={wheels ? styles.wheels : { flexBasis: keptRoom, flexShrink: 1 }}>
          {wheels}
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = {
  fill: { flex: 1 },
  answer: { flexGrow: 1, flexShrink: 1, alignItems: 'center' },
  next: { position: 'absolute', right: 24, bottom: 16, transform: [{ rotate: '180deg' }] },
  wheels: { flexBasis: KEYBOARD_HEIGHT, flexShrink: 1, minHeight: 150, paddingTop: 30 },
} as const;
