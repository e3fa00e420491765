import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KinlogPencilLoadingSpriteSheet } from './KinlogPencilLoadingSpriteSheet';
import type { StepViewerType } from './stepSprites';

type Props = { step: StepViewerType; children: ReactNode };

export function KinlogInputStepContainer({ step, children }: Props) {
  return (
    <View style={styles.page}>
      <KinlogPencilLoadingSpriteSheet step={step} style={styles.pencil} />
      <View style={styles.step}>{children}</View>
    </View>
  );
}

const styles = {
  page: { flex: 1 },
  pencil: { marginTop: 25 },
  step: { flex: 1 },
} as const;
