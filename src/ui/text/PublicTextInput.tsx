import type { Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';

type Props = TextInputProps & {
  variant?: TypographyVariant;
  ref?: Ref<TextInputInstance>;
};

/** The app's text field: its fonts, and nothing that corrects what a user writes. */
export function PublicTextInput({ variant = 'body3Regular', style, ...props }: Props) {
  const { theme } = usePairloTheme();
  return (
    <TextInput
      selectionColor="black"
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      autoCorrect={false}
      autoCapitalize="none"
      autoComplete="off"
      // In the browser `submitBehavior` still has its older name.
      blurOnSubmit={props.submitBehavior === 'submit' ? false : undefined}
      {...props}
      style={[styles.field, theme.fonts[variant], style]}
    />
  );
}

const styles = {
  field: {
    // Else the browser puts whatever lies behind the field in front of it.
    position: 'relative',
    backgroundColor: 'transparent',
    includeFontPadding: false,
    padding: 0,
  },
} as const;
