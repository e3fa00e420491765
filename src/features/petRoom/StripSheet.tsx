import type { ReactNode } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { Picture } from '#/ui/views/Picture';
import { useShrinkage } from './roomContext';

type Props = {
  source: ImageSourcePropType;
  /** Of the strip that it covers. */
  height?: number;
  children: ReactNode;
};

/** A sheet of its own over the floor's one, for what is said there. */
export function StripSheet({ source, height = 0, children }: Props) {
  const scale = useShrinkage();
  return (
    <View aria-live="polite" style={[styles.box, { height: height + 20 * scale }]}>
      <Picture source={source} style={styles.sheet} />
      {children}
    </View>
  );
}

const styles = {
  box: { width: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  sheet: { position: 'absolute', width: '100%', height: '100%' },
} as const;
