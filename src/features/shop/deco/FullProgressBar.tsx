import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { IMAGES, PET_SPACE_SPRITES } from '#/ui/pictures/shop';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';
import { BAR_HEIGHT, BAR_WIDTH } from './barSize';

const LOOP = { animationDuration: 400, animationIterationCount: 'infinite' } as const;
const GLOWING = {
  ...LOOP,
  animationName: { from: { opacity: 0.65 }, '50%': { opacity: 1 }, to: { opacity: 0.65 } },
};
const ROCKING = {
  ...LOOP,
  animationTimingFunction: 'linear',
  animationName: {
    from: { transform: [{ rotate: '10deg' }] },
    '50%': { transform: [{ rotate: '-15deg' }] },
    to: { transform: [{ rotate: '10deg' }] },
  },
} as const;

/** Everything but the gift is there, or all. It moves while the gift waits. */
export function FullProgressBar({ isShowAnimation }: { isShowAnimation: boolean }) {
  const { main } = usePairloTheme().theme;
  const sized = useSized();
  const fill = {
    width: sized(BAR_WIDTH),
    height: sized(BAR_HEIGHT),
    borderRadius: sized(BAR_HEIGHT) / 2,
    backgroundColor: main.colors.emotionBasic[9],
  };
  return (
    <>
      <Animated.View style={[fill, isShowAnimation && GLOWING]} />
      <Animated.View style={[styles.gift, isShowAnimation && ROCKING]}>
        <Picture
          source={IMAGES.OBJET_FULL_PROGRESS_BAR}
          style={{ width: sized(30), height: sized(30) }}
        />
      </Animated.View>
      {isShowAnimation && (
        <View style={styles.sparks}>
          <LoopingSprite sprite={PET_SPACE_SPRITES.specialObjetEffect} width={sized(60)} />
        </View>
      )}
    </>
  );
}

const styles = {
  gift: { position: 'absolute', right: -4, bottom: -3 },
  sparks: { position: 'absolute', right: -17, bottom: -12, pointerEvents: 'none' },
} as const;
