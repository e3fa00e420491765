import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { KinlogPencilLoadingSpriteSheet } from './KinlogPencilLoadingSpriteSheet';
import type { StepViewerType } from './stepSprites';

/** On small phones the keyboard leaves less: the words need it more than the pencil does. */
const HEIGHT_WITH_PENCIL = 460;

type Props = { step: StepViewerType; children: ReactNode };

export function KinlogInputStepContainer({ step, children }: Props) {
  const [hasPencil, setHasPencil] = useState(true);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        // A covered page has no height at all.
        setHasPencil(layout.height === 0 || layout.height >= HEIGHT_WITH_PENCIL)
      }
      style={styles.page}
    >
      {hasPencil && <KinlogPencilLoadingSpriteSheet step={step} style={styles.pencil} />}
      <View style={styles.step}>{children}</View>
    </View>
  );
}

const styles = {
  page: { flex: 1 },
  pencil: { marginTop: 25 },
  step: { flex: 1 },
} as const;
