import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { useRelativeSize } from '#/ui/theme/useRelativeSize';

type Props = {
  picture: ReactNode;
  /** Stands on the text instead of in the middle. */
  isPictureLow?: boolean;
  title: string;
  description: string;
  /** Free at both sides of the description. */
  margin?: number;
  children: ReactNode;
};

/** A picture, what it says, and what to press. On low screens the picture makes room for the words. */
export function DeliveryLayout({
  picture,
  isPictureLow = false,
  title,
  description,
  margin = 20,
  children,
}: Props) {
  const shrinkage = Math.min(useRelativeSize().scaleV, 1);
  return (
    <>
      <View style={[styles.picture, { flex: 1.3 * shrinkage }, isPictureLow && styles.low]}>
        {picture}
      </View>
      <View style={[styles.lower, { paddingBottom: 72 * shrinkage }]}>
        <View>
          <Typography variant="title1Bold" style={styles.title}>
            {title}
          </Typography>
          <Typography variant="body1Regular" style={{ paddingHorizontal: margin }}>
            {description}
          </Typography>
        </View>
        {children}
      </View>
    </>
  );
}

const styles = {
  picture: { alignItems: 'center', justifyContent: 'center' },
  low: { justifyContent: 'flex-end' },
  lower: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  title: { paddingHorizontal: 20, marginTop: 20, marginBottom: 12 },
} as const;
