import type { LanguageCode } from '#/locales/i18n';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** Japanese and Chinese letters are too dense for bold rows: there they are dark instead. */
export const useBoldLook = (coupleLocale: LanguageCode | undefined) => {
  const { colors } = usePairloTheme().theme.main;
  return coupleLocale === 'ja' || coupleLocale === 'tw'
    ? ({ fontWeight: '400', color: colors.mono900 } as const)
    : undefined;
};
