import type { ComponentProps } from 'react';
import { ButtonPair } from '#/ui/buttons/ButtonPair';

type Props = Pick<ComponentProps<typeof ButtonPair>, 'left' | 'right'>;

/** Back and on, at the foot of a step. */
export function StepButtons(sides: Props) {
  return <ButtonPair height={50} {...sides} style={styles.row} />;
}

const styles = { row: { gap: 10, marginTop: 10, marginBottom: 35 } } as const;
