/*
 * Wraps the shared text input as a scrollable memo field of fixed height, whose translated
 * placeholder doubles as its accessibility label. The caller's props are spread last, so one that
 * is passed, a style included, replaces the default instead of merging with it.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';

type Props = TextInputProps & { variant?: TypographyVariant; ref?: Ref<TextInputInstance> };

/** Writes on the paper's own lines. */
export function MemoInput(props: Props) {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  return (
    <PublicTextInput
      multiline
      scrollEnabled
      aria-label={t('sp1303.memoPlaceholder')}
      placeholder={t('sp1303.memoPlaceholder')}
      placeholderTextColor={mono400}
      style={styles.field}
      {...props}
    />
  );
}

/**
 * Without as const, 'left' and 'top' would widen to string and no longer fit the style types.
 */
const styles = {
  field: { height: 255, textAlign: 'left', textAlignVertical: 'top' },
} as const;
