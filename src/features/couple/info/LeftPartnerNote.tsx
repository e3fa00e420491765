import { useTranslation } from 'react-i18next';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** What the couple code is still good for once the partner has left. */
export function LeftPartnerNote({ marginTop }: { marginTop: number }) {
  const { t } = useTranslation();
  const { mono600 } = usePairloTheme().theme.main.colors;
  return (
    <Typography
      variant="description"
      textAlign="left"
      style={{ marginTop, marginHorizontal: 24, color: mono600 }}
    >
      {t('couple.breakCoupleDesc')}
    </Typography>
  );
}
