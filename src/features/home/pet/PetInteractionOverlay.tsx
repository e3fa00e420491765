/*
 * Plays one reaction as a small state machine: open() picks a line and enters "appearing", then a
 * timer per phase leads through "speaking" and "leaving" back to "hidden", 2600 ms in all. The
 * opacity and the finish callback don't follow the phases one by one but the flag isReacting,
 * which covers the first two. While that flag is set the overlay catches touches; during the
 * fade-out it lets them through to what lies below.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Animated, Easing, type ImageSourcePropType, StyleSheet } from 'react-native';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { hasNativeDriver } from '#/platform/motion';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { commonUtils } from '#/utils/commonUtils';
import { stringUtil } from '#/utils/stringUtil';
import { RelativeBottomBox } from './RelativeBottomBox';

const { haptics } = commonUtils;

const FADING_MS = 300;

/** How a reaction runs, with the time that each phase takes. */
const PHASES = {
  appearing: { duration: FADING_MS, next: 'speaking' },
  speaking: { duration: 2000, next: 'leaving' },
  leaving: { duration: FADING_MS, next: 'hidden' },
} as const;
type Phase = keyof typeof PHASES | 'hidden';

export type PetInteractionOverlayHandle = { open: () => void };

type Props = {
  ref?: Ref<PetInteractionOverlayHandle>;
  /** Each reaction says one of them. */
  descriptions: readonly string[];
  petOverlaySpriteSource: SpriteRecord;
  bottomBoxBackgroundSource: ImageSourcePropType;
  /** Once the pet has spoken. */
  onInteractionFinish?: () => void;
};

/** The pet's answer to a touch, over the whole room. */
export function PetInteractionOverlay({
  ref,
  descriptions,
  petOverlaySpriteSource,
  bottomBoxBackgroundSource,
  onInteractionFinish,
}: Props) {
  const [phase, setPhase] = useState<Phase>('hidden');
  const [description, setDescription] = useState('');
  // The lazy initializer keeps one animated value for the component's life, so a fade continues
  // from where the last one stood.
  const [opacity] = useState(() => new Animated.Value(0));

  useImperativeHandle(ref, () => ({
    // A call during "speaking" goes back to "appearing": the words vanish for 300 ms and then get
    // their full two seconds, without a finish in between. A call during "appearing" changes the
    // line but leaves the running timer as it is.
    open() {
      setDescription(stringUtil.getRandomDescription(descriptions) ?? '');
      setPhase('appearing');
      haptics.notificationAsync(haptics.NotificationFeedbackType.Success);
    },
  }));

  // The clean-up drops the pending timer whenever the phase changes, so a touch during "leaving"
  // can't be hidden by the timer of the fade it interrupted.
  useEffect(() => {
    if (phase === 'hidden') return;
    const { duration, next } = PHASES[phase];
    const timer = setTimeout(() => setPhase(next), duration);
    return () => clearTimeout(timer);
  }, [phase]);

  const isReacting = phase === 'appearing' || phase === 'speaking';
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isReacting ? 1 : 0,
      duration: FADING_MS,
      easing: isReacting ? Easing.in(Easing.quad) : Easing.out(Easing.quad),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [opacity, isReacting]);

  // Reads the caller's latest callback without being a dependency; as a dependency, a new function
  // on a render would run the clean-up and report an end too early.
  const onFinish = useEffectEvent(() => onInteractionFinish?.());
  useEffect(() => {
    // In the clean-up, so that the caller hears of the end even when the room goes away.
    if (isReacting) return () => onFinish();
  }, [isReacting]);

  if (phase === 'hidden') return null;
  return (
    <Animated.View
      pointerEvents={isReacting ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity }]}
    >
      <PetSpace.PetBox>
        <Reaction sprite={petOverlaySpriteSource} />
      </PetSpace.PetBox>
      <PetSpace.BottomTextBoxContainer>
        <RelativeBottomBox
          bottomBoxBackgroundSource={bottomBoxBackgroundSource}
          isTextDisplay={phase === 'speaking'}
          description={description}
        />
      </PetSpace.BottomTextBoxContainer>
    </Animated.View>
  );
}

/** As wide as the pet itself. */
function Reaction({ sprite, aspectRatio = 1 }: { sprite: SpriteRecord; aspectRatio?: number }) {
  return <LoopingSprite sprite={sprite} width={170 * aspectRatio} />;
}
