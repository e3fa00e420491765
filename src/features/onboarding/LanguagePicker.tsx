import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type LanguageCode, languages } from '#/locales/i18n';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { loadFonts } from '#/ui/theme/fonts';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { WheelPicker } from '#/ui/wheels/WheelPicker';
import { StepTitle } from './StepTitle';

const options = languages.map(({ code, name }) => ({ value: code, label: name }));

type Props = {
  onChangeLanguage: (language: LanguageCode) => void;
  defaultValue?: LanguageCode;
  /** Leaves out the bubble, where the page needs its room. */
  isLow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The couple's one language, which introduces itself in its own font. */
export function LanguagePicker({
  onChangeLanguage,
  defaultValue = 'en',
  isLow = false,
  style,
}: Props) {
  const { t } = useTranslation();
  const { localeTheme } = usePairloTheme();
  const [language, setLanguage] = useState(defaultValue);
  useLayoutEffect(() => loadFonts(language), [language]);

  const handleChange = (next: LanguageCode) => {
    setLanguage(next);
    onChangeLanguage(next);
  };

  return (
    <View style={[styles.picker, style]}>
      <StepTitle title={t('sp0711.languagePopupTitle')} subTitle={t('sp0106.coupleLocaleDesc')} />
      {isLow ? (
        <View style={styles.gap} />
      ) : (
        <View style={styles.bubble}>
          <Picture source={IMAGES.LANGUAGE_BUBBLE} style={styles.bubbleFace} />
          <Typography style={[localeTheme[language].title1Bold, styles.language]}>
            {languages.find(({ code }) => code === language)?.name}
          </Typography>
        </View>
      )}
      <WheelPicker
        label={t('sp0711.languagePopupTitle')}
        options={options}
        value={language}
        onChange={handleChange}
        width={200}
      />
    </View>
  );
}

const styles = {
  picker: { alignItems: 'center' },
  gap: { height: 8 },
  bubble: { width: 190, height: 64, marginTop: 29, marginBottom: 14 },
  bubbleFace: { position: 'absolute', width: 190, height: 64 },
  language: { lineHeight: 54 },
} as const;
