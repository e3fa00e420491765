/*
 * Shows a separator and the blood type next to a birthday, or nothing at all when the couple's
 * locale is among the Latin languages. The separator lives here so that it disappears together
 * with the text.
 */
import { useTranslation } from 'react-i18next';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { LATIN_LANGUAGES } from '#/locales/i18n';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = { bloodType: string; isLocaleJa: boolean };

/** Only where people ask for it. */
export function BloodType({ bloodType, isLocaleJa }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // The selector yields a boolean, so a change of locale within the same group causes no new
  // render.
  const isLatin = useGlobalStore((state) => LATIN_LANGUAGES.includes(state.coupleLocale));
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (isLatin) return null;
  return (
    <>
      <Typography variant="body2Regular" style={[styles.separator, { color: colors.mono500 }]}>
        |
      </Typography>
      <Typography variant="body2Bold" numberOfLines={1} style={isLocaleJa && styles.small}>
        {t('user.bloodType', { type: bloodType })}
      </Typography>
    </>
  );
}

const styles = { separator: { marginHorizontal: 8 }, small: { fontSize: 12 } } as const;
