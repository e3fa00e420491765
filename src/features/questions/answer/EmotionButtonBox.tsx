/*
 * Draws one emotion as a toggle button whose figure moves while it is selected. The parent owns
 * the selection and passes it as the mode; the button itself remembers only whether its sprite
 * sheet has loaded.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { type Emotion, emotionCaptionKey, isGoldEmotion } from '#/operations/qna/questionModel';
import { IMAGES } from '#/ui/pictures/images';
import { type SpriteRecord, SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { Picture } from '#/ui/views/Picture';

type Props = {
  emotionType: Emotion;
  emotionImage: SpriteRecord;
  mode: 'normal' | 'selected' | 'translucent';
  onPress: () => void;
};

export function EmotionButtonBox({ emotionType, emotionImage, mode, onPress }: Props) {
  const { t } = useTranslation();
  const sprite = useRef<SpriteSheetHandle>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const isSelected = mode === 'selected';

  // Playing needs both the selection and a loaded sheet, in whichever order they come. Pressed
  // before loading is done, the effect returns early and runs again once onLoad sets the flag. The
  // cleanup resets the figure when the selection moves on.
  useEffect(() => {
    if (!isSelected || !isLoaded) return;
    // Kept in a constant because the ref may already be empty when the cleanup runs on unmounting.
    const figure = sprite.current;
    figure?.play({ type: 'uniq', fps: emotionImage.fps, loop: true });
    return () => figure?.reset();
  }, [isSelected, isLoaded, emotionImage]);

  return (
    <Pressable
      role="button"
      {...{ 'aria-pressed': isSelected }}
      aria-label={t(emotionCaptionKey(emotionType))}
      onPress={onPress}
      style={styles.cell}
    >
      <Animated.View style={[styles.figure, styles[mode]]}>
        <SpriteSheet ref={sprite} {...emotionImage} width={88} onLoad={() => setIsLoaded(true)} />
        {isGoldEmotion(emotionType) && <Picture source={IMAGES.LABEL_GOLD} style={styles.gold} />}
      </Animated.View>
    </Pressable>
  );
}

/**
 * Three keys double as the values of mode, so renaming one means renaming both. Each sets opacity
 * and scale, which gives the transition a value at either end. Scaling leaves the layout alone,
 * and 88 times 1.2 is 105.6, still within the cell's 110.
 */
const styles = {
  cell: { minWidth: 110, height: 100, alignItems: 'center', justifyContent: 'center' },
  figure: { transitionProperty: 'all', transitionDuration: 300 },
  normal: { opacity: 1, transform: [{ scale: 1 }] },
  selected: { opacity: 1, transform: [{ scale: 1.2 }] },
  translucent: { opacity: 0.5, transform: [{ scale: 1 }] },
  gold: { position: 'absolute', right: 0, bottom: 0, width: 32, height: 32 },
} as const;
