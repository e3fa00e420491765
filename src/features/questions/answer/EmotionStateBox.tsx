/*
 * Shows the chosen emotion moving in front of its background, or a still picture when there is
 * none. The box takes backgroundSize in both cases, so choosing an emotion doesn't shift what
 * surrounds it.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import type { Emotion } from '#/operations/qna/questionModel';
import { IMAGES } from '#/ui/pictures/images';
import { SPRITE_EMOTION_BACKGROUND, SPRITE_EMOTION_BASIC } from '#/ui/pictures/sprites';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { Picture } from '#/ui/views/Picture';

type Props = { emotion?: Emotion; size: number; backgroundSize: number };

/** An emotion in its glow, or Pobby as long as none is chosen. */
export function EmotionStateBox({ emotion, size, backgroundSize }: Props) {
  // The key remounts both sheets when the emotion changes, so that they load and start anew
  // together instead of carrying on from the former one.
  return (
    <View style={[styles.box, { width: backgroundSize, height: backgroundSize }]}>
      {emotion ? (
        <MovingEmotion key={emotion} {...{ emotion, size, backgroundSize }} />
      ) : (
        <Picture source={IMAGES.EMOTION_BASIC} style={{ width: size, height: size }} />
      )}
    </View>
  );
}

function MovingEmotion({ emotion, size, backgroundSize }: Props & { emotion: Emotion }) {
  const background = useRef<SpriteSheetHandle>(null);
  const figure = useRef<SpriteSheetHandle>(null);
  const sheet = SPRITE_EMOTION_BASIC[emotion];

  // Both sheets call this when loaded, in either order. The call after the second load reaches
  // both, which starts background and figure at the same moment, each at its own frame rate.
  const playTogether = () => {
    background.current?.play({ type: 'uniq', fps: SPRITE_EMOTION_BACKGROUND.fps, loop: true });
    figure.current?.play({ type: 'uniq', fps: sheet.fps, loop: true });
  };

  return (
    <>
      <SpriteSheet
        ref={background}
        {...SPRITE_EMOTION_BACKGROUND}
        width={backgroundSize}
        onLoad={playTogether}
        style={styles.background}
      />
      <SpriteSheet ref={figure} {...sheet} width={size} onLoad={playTogether} />
    </>
  );
}

/**
 * Taken out of the layout, the background leaves the figure centred in the box, and being rendered
 * first it lies behind it.
 */
const styles = {
  box: { alignItems: 'center', justifyContent: 'center' },
  background: { position: 'absolute' },
} as const;
