/*
 * Puts the day count between two translated words, each a text of its own, so that the number can
 * have another font than the words.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { LATIN_LANGUAGES } from '#/locales/i18n';
import type { TypographyVariant } from '#/ui/theme/typography';
import { Typography } from './Typography';

type Props = {
  /**
   * Also passed as `count`, by which i18next chooses the plural form.
   */
  dDay: number;
  style?: StyleProp<ViewStyle>;
  styles?: {
    labelVariant?: TypographyVariant;
    dDayVariant?: TypographyVariant;
    label?: StyleProp<TextStyle>;
    dDay?: StyleProp<TextStyle>;
  };
};

/** The couple's days together, in one line. */
export function DDayText({ dDay, style, styles: own }: Props) {
  const { t, i18n } = useTranslation();
  // In these languages the number closes up to the word after it.
  const isJoined = !LATIN_LANGUAGES.includes(i18n.language);
  const label = { variant: own?.labelVariant ?? 'title3Bold', style: own?.label } as const;
  return (
    <View style={[styles.row, style]}>
      <Typography {...label}>{t('dateInfo.leftText')}</Typography>
      <Typography
        variant={own?.dDayVariant ?? 'number2'}
        style={[isJoined && styles.joined, own?.dDay]}
      >
        {dDay}
      </Typography>
      <Typography {...label}>{t('dateInfo.rightText', { count: dDay })}</Typography>
    </View>
  );
}

/**
 * The gap of 6 lies on both sides of the number; the margin of -4 leaves 2 of it on the right.
 */
const styles = {
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // "2 days", but 2일째, 2日目 and 2天.
  joined: { marginRight: -4 },
} as const;
