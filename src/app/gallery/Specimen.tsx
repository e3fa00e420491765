import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Typography variant="title3Bold" textAlign="left" role="heading">
        {title}
      </Typography>
      <View style={styles.specimens}>{children}</View>
    </View>
  );
}

type Props = { name: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** One thing above its name. */
export function Specimen({ name, style, children }: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View style={[styles.specimen, style]}>
      {children}
      <Typography style={[styles.name, { color: colors.mono700 }]}>{name}</Typography>
    </View>
  );
}

const styles = {
  section: { paddingTop: 24, gap: 14 },
  specimens: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
  specimen: { maxWidth: '100%', alignItems: 'center', gap: 4 },
  name: { fontFamily: 'monospace', fontSize: 9, maxWidth: 160 },
} as const;
