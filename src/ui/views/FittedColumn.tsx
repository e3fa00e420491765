import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

type Props = {
  /** The height that the content needs without its spaces; a lower window scrolls. */
  minHeight: number;
  children: ReactNode;
};

/** A page's column of the design's height, which gives up its `Space`s on lower screens. */
export function FittedColumn({ minHeight, children }: Props) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.column, { minHeight }]}
    >
      {children}
    </ScrollView>
  );
}

export function Space({ height }: { height: number }) {
  return <View style={{ flexBasis: height, minHeight: height / 4, flexShrink: 1 }} />;
}

/** Takes what is left, so that the rest stands at the lower edge. */
export function Rest() {
  return <View style={styles.rest} />;
}

const styles = {
  column: { height: '100%', alignItems: 'center', paddingHorizontal: 12 },
  rest: { flexGrow: 1, minHeight: 16 },
} as const;
