import { useRef } from 'react';
import { View } from 'react-native';
import type { Emotion } from '#/operations/qna/questionModel';
import { IMAGES } from '#/ui/pictures/images';
import {
  IMAGE_EMOTION_BASIC,
  SPRITE_EMOTION_BACKGROUND,
  SPRITE_EMOTION_BASIC,
} from '#/ui/pictures/sprites';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { Picture } from '#/ui/views/Picture';

type PairProps = {
  leftEmotion: Emotion;
  rightEmotion: Emotion;
  emotionSize: number;
  backgroundSize: number;
};

type Props = Omit<PairProps, 'leftEmotion' | 'rightEmotion'> & {
  leftEmotion?: Emotion;
  rightEmotion?: Emotion;
  isNewSingleUser?: boolean;
};

/** Mine on the left, my partner's on the right. My partner's stays a secret until I have answered, too. */
export function EmotionsStatusBox({
  leftEmotion,
  rightEmotion,
  isNewSingleUser = false,
  emotionSize,
  backgroundSize,
}: Props) {
  if (leftEmotion && rightEmotion) {
    return (
      <MovingPair
        key={`${leftEmotion} ${rightEmotion}`}
        {...{ leftEmotion, rightEmotion, emotionSize, backgroundSize }}
      />
    );
  }
  const size = { width: emotionSize, height: emotionSize };
  return (
    <View style={styles.pair}>
      <Picture
        source={leftEmotion ? IMAGE_EMOTION_BASIC[leftEmotion] : IMAGES.EMOTION_BASIC}
        style={[styles.left, size]}
      />
      {!isNewSingleUser && <Picture source={IMAGES.EMOTION_BASIC} style={[styles.right, size]} />}
    </View>
  );
}

function MovingPair({ leftEmotion, rightEmotion, emotionSize, backgroundSize }: PairProps) {
  const background = useRef<SpriteSheetHandle>(null);
  const left = useRef<SpriteSheetHandle>(null);
  const right = useRef<SpriteSheetHandle>(null);
  const leftSheet = SPRITE_EMOTION_BASIC[leftEmotion];
  const rightSheet = SPRITE_EMOTION_BASIC[rightEmotion];

  // All three begin anew with each picture that arrives, so that they run in step.
  const playTogether = () => {
    background.current?.play({ type: 'uniq', fps: SPRITE_EMOTION_BACKGROUND.fps, loop: true });
    left.current?.play({ type: 'uniq', fps: leftSheet.fps, loop: true });
    right.current?.play({ type: 'uniq', fps: rightSheet.fps, loop: true });
  };

  return (
    <View style={styles.pair}>
      <SpriteSheet
        ref={background}
        {...SPRITE_EMOTION_BACKGROUND}
        width={backgroundSize}
        onLoad={playTogether}
        style={[styles.background, { top: (emotionSize - backgroundSize) / 2 }]}
      />
      <SpriteSheet
        ref={left}
        {...leftSheet}
        width={emotionSize}
        onLoad={playTogether}
        style={styles.left}
      />
      <SpriteSheet
        ref={right}
        {...rightSheet}
        width={emotionSize}
        onLoad={playTogether}
        style={styles.right}
      />
    </View>
  );
}

const styles = {
  pair: { flexDirection: 'row' },
  background: { position: 'absolute', left: 0 },
  left: { zIndex: 2 },
  right: { zIndex: 1, marginLeft: -25 },
} as const;
