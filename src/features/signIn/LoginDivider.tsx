import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** One word for all languages. */
const OR = 'or';

/** Stands between two ways of doing the same. */
export function LoginDivider() {
  const { colors } = usePairloTheme().theme.main;
  const line = <View style={[styles.line, { backgroundColor: colors.mono300 }]} />;
  return (
    <View style={styles.row}>
      {line}
      <Typography variant="body1Regular" style={[styles.word, { color: colors.mono500 }]}>
        {OR}
      </Typography>
      {line}
    </View>
  );
}

const styles = {
  row: { marginTop: 5, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: { width: 120, height: 1 },
  word: { marginHorizontal: 15 },
} as const;
