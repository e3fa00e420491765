import { useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { getStepSpriteImage, type StepViewerType } from './stepSprites';

type Props = { step: StepViewerType; style?: StyleProp<ViewStyle> };

/** The pencil draws one step of an entry, then rests beside it. */
export function KinlogPencilLoadingSpriteSheet({ step, style }: Props) {
  const pencil = useRef<SpriteSheetHandle>(null);
  const sprite = getStepSpriteImage(step);
  const draw = () => pencil.current?.play({ type: 'basic', fps: 5 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step is drawn once.
  useEffect(draw, [step]);
  return (
    <View style={[styles.box, style]}>
      <SpriteSheet {...sprite} ref={pencil} width={107} onLoad={draw} />
    </View>
  );
}

const styles = { box: { marginLeft: 20, alignItems: 'center', justifyContent: 'center' } } as const;
