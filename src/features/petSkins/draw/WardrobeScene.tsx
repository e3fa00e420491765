import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '../../../ui/text/Typography';

type Props = { title: string; description: string; children: ReactNode };

/** The wardrobe, and what is said below it. */
export function WardrobeScene({ title, description, children }: Props) {
  return (
    <View style={styles.column}>
      <View style={styles.wardrobe}>{children}</View>
      <Typography variant="title1Bold">{title}</Typography>
      <Typography variant="body1Regular">{description}</Typography>
    </View>
  );
}

const styles = {
  column: { flex: 1, alignItems: 'center', gap: 18, paddingTop: 20, paddingHorizontal: 25 },
  wardrobe: { width: 375, height: 380, alignItems: 'center' },
} as const;
