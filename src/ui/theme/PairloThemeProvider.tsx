import { type ReactNode, useEffect, useState } from 'react';
import { defaultLanguage, type LanguageCode } from '#/locales/i18n';
import { commonUtils } from '#/utils/commonUtils';
import { type AppTheme, pairloLocaleTheme, pairloTheme, type ThemeType } from './colors';
import { useFonts } from './fonts';
import { shrinkLetters, type TextStyles } from './typography';
import { useDebouncedColorScheme } from './useDebouncedColorScheme';
import { useRelativeSize } from './useRelativeSize';

/** A window 320 wide has it, one of 360 doesn't. */
const NARROW = 0.9;

type ThemeContext = {
  themeType: ThemeType;
  /** `scale` and `scaleV`: this window against the design, for `getRelativeSize`. */
  theme: AppTheme & {
    /** `fonts` as they are on a phone of the design's width. */
    designFonts: TextStyles;
    scale: number;
    scaleV: number;
  };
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

  const look = pairloTheme[themeType][language];
  const fonts = scale < NARROW ? shrinkLetters(look.fonts) : look.fonts;
  const theme = { ...look, fonts, designFonts: look.fonts, scale, scaleV };
  const value: ThemeContext = {
    themeType,
    theme,
    localeTheme: pairloLocaleTheme[themeType],
    changeThemeType: (next) => setThemeType(next ?? (themeType === 'light' ? 'dark' : 'light')),
  };
  return <ThemeProvider value={value}>{children}</ThemeProvider>;
}
