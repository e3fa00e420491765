import { type ReactNode, useEffect, useState } from 'react';
import { defaultLanguage, type LanguageCode } from '#/locales/i18n';
import { commonUtils } from '#/utils/commonUtils';
import {
  type AppTheme,
  pairloLocaleTheme,
  pairloTheme,
  type TextStyles,
  type ThemeType,
} from './colors';
import { useFonts } from './fonts';
import { useDebouncedColorScheme } from './useDebouncedColorScheme';
import { useRelativeSize } from './useRelativeSize';

type ThemeContext = {
  themeType: ThemeType;
  /** `scale` and `scaleV`: this window against the design, for `getRelativeSize`. */
  theme: AppTheme & { scale: number; scaleV: number };
  localeTheme: Record<LanguageCode, TextStyles>;
  changeThemeType: (themeType?: ThemeType) => void;
};

const [usePairloTheme, ThemeProvider] = commonUtils.createCtx<ThemeContext>();

export { usePairloTheme };

type Props = {
  /** The one in which the whole app speaks. */
  language?: LanguageCode;
  children: ReactNode;
  /** None follows the system's colour scheme. */
  initialThemeType?: ThemeType | null;
};

export function PairloThemeProvider({
  language = defaultLanguage,
  children,
  initialThemeType = 'light',
}: Props) {
  const scheme = useDebouncedColorScheme();
  const { scale, scaleV } = useRelativeSize();
  const [themeType, setThemeType] = useState<ThemeType>(initialThemeType || 'light');
  useEffect(() => {
    if (!initialThemeType && (scheme === 'light' || scheme === 'dark')) setThemeType(scheme);
  }, [initialThemeType, scheme]);
  useFonts(language);

  const theme = { ...pairloTheme[themeType][language], scale, scaleV };
  const value: ThemeContext = {
    themeType,
    theme,
    localeTheme: pairloLocaleTheme[themeType],
    changeThemeType: (next) => setThemeType(next ?? (themeType === 'light' ? 'dark' : 'light')),
  };
  return <ThemeProvider value={value}>{children}</ThemeProvider>;
}
