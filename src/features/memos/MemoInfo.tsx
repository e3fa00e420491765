import { format } from 'date-fns/format';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useToday } from '#/app/hooks/useToday';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = {
  /** Empty for a writer who can't be named any more. */
  name: string;
  /** Without one, today. */
  date?: string;
};

/** Who wrote it, and when. */
export function MemoInfo({ name, date }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const today = useToday();
  return (
    <View style={styles.row}>
      <Typography
        variant="username2"
        textAlign="right"
        style={{ color: name ? colors.mono900 : colors.mono500 }}
      >
        {name || t('user.noPartner')}
      </Typography>
      <Typography variant="body3Regular" style={{ color: colors.mono500 }}>
        {format(date ?? today, 'MMM dd, yyyy')}
      </Typography>
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', justifyContent: 'space-between', height: 18, marginBottom: 10 },
} as const;
