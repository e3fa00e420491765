import { useEffect } from 'react';
import { View } from 'react-native';
import { type LanguageCode, languages } from '#/locales/i18n';
import { Typography } from '#/ui/text/Typography';
import { loadFonts } from '#/ui/theme/fonts';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';
import { Section, Specimen } from './Specimen';

const SAMPLES: Record<LanguageCode, string> = {
  en: 'What made you smile today? 12:30',
  es: '¿Qué te hizo sonreír hoy? 12:30',
  de: 'Worüber hast du heute gelächelt? Süß! 12:30',
  fr: 'Qu’est-ce qui t’a fait sourire aujourd’hui ? 12:30',
  ko: '오늘 무엇이 너를 웃게 했어? 12:30',
  ja: '今日、笑顔になれたのはどんなとき？ 12:30',
  tw: '今天是什麼讓你笑了？ 12:30',
};
const IN_SHORT: TypographyVariant[] = ['title1Bold', 'body1Regular', 'emotion', 'petDiary2'];

export function Type() {
  const { theme, localeTheme } = usePairloTheme();
  const { emotionBasic, apple, google, facebook, kakao, line, ...tokens } = theme.main.colors;
  const providers = { apple, google, facebook, kakao, line };
  const colors = {
    ...tokens,
    ...Object.fromEntries(
      Object.entries(emotionBasic).map(([number, color]) => [`emotion ${number}`, color]),
    ),
    ...Object.fromEntries(
      Object.entries(providers).map(([name, { background }]) => [name, background]),
    ),
  };
  const variants = Object.keys(theme.fonts) as TypographyVariant[];
  const sample = Object.entries(SAMPLES).find(
    ([code]) => theme.fonts === localeTheme[code as LanguageCode],
  );
  useEffect(() => {
    for (const { code } of languages) loadFonts(code);
  }, []);

  return (
    <>
      <Section title="Seven languages">
        {languages.map(({ code, name }) => (
          <Specimen key={code} name={`${code} ${IN_SHORT.join(', ')}`} style={styles.line}>
            <Typography style={localeTheme[code].title1Bold}>{name}</Typography>
            {IN_SHORT.slice(1).map((variant) => (
              <Typography key={variant} style={localeTheme[code][variant]}>
                {SAMPLES[code]}
              </Typography>
            ))}
          </Specimen>
        ))}
      </Section>
      <Section title="Text styles">
        {variants.map((variant) => (
          <Specimen key={variant} name={variant} style={styles.line}>
            <Typography variant={variant}>{sample?.[1]}</Typography>
          </Specimen>
        ))}
      </Section>
      <Section title="Colours">
        {Object.entries(colors).map(([name, color]) => (
          <Specimen key={name} name={name}>
            <View style={[styles.color, { backgroundColor: color }]} />
          </Specimen>
        ))}
      </Section>
    </>
  );
}

const styles = {
  line: { width: '100%', paddingVertical: 6 },
  color: { width: 70, height: 40, borderRadius: 8 },
} as const;
