/*
 * Draws a settings row without a picture: a title, an optional value at the right, and a chevron.
 * When disabled, it has a blank in the chevron's place, so that it doesn't look as if it led
 * somewhere.
 */
import { View } from 'react-native';
import type { LanguageCode } from '#/locales/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { useBoldLook } from './useBoldLook';

type Props = {
  title: string;
  /** The value at the right. */
  description?: string;
  coupleLocale?: LanguageCode;
  /** Only there to be read. */
  disabled?: boolean;
  onPress?: () => void;
};

export function SettingListItem({ title, description, coupleLocale, disabled, onPress }: Props) {
  const { colors } = usePairloTheme().theme.main;
  // For the value alone; the title is regular in every language. It comes last in the value's
  // styles, so that its weight wins over that of the bold variant.
  const boldLook = useBoldLook(coupleLocale);
  return (
    <Touchable onPress={onPress} disabled={disabled} style={styles.row}>
      <Typography variant="body1Regular" textAlign="left" numberOfLines={2} style={styles.title}>
        {title}
      </Typography>
      {description !== undefined && (
        <Typography
          variant="body1Bold"
          textAlign="right"
          numberOfLines={2}
          style={[styles.value, boldLook]}
        >
          {description}
        </Typography>
      )}
      {disabled ? (
        <View style={styles.blank} />
      ) : (
        <Picture source={ICONS.CHEVRON} tintColor={colors.mono500} style={styles.chevron} />
      )}
    </Touchable>
  );
}

/**
 * The value may shrink, so a long one wraps inside the row instead of pushing the chevron out, and
 * the title fills what room is left.
 */
const styles = {
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 24,
    paddingRight: 9,
  },
  title: { flex: 1 },
  value: { flexShrink: 1 },
  blank: { width: 13 },
  chevron: { width: 26, height: 26 },
} as const;
