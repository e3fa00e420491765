import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { Typography } from '#/ui/text/Typography';

const WIDTH = 375;
const HEIGHT = 380;

type Props = {
  title: string;
  description: string;
  /** Draws the wardrobe as wide as the phone lets it be. */
  children: (width: number) => ReactNode;
};

/** The wardrobe, and what is said below it. */
export function WardrobeScene({ title, description, children }: Props) {
  const width = Math.min(useDimensions().width, WIDTH);
  return (
    <View style={styles.column}>
      <View style={{ width, height: (width * HEIGHT) / WIDTH }}>{children(width)}</View>
      <Typography variant="title1Bold">{title}</Typography>
      <Typography variant="body1Regular">{description}</Typography>
    </View>
  );
}

const styles = {
  column: { flex: 1, alignItems: 'center', gap: 18, paddingTop: 20, paddingHorizontal: 25 },
} as const;
