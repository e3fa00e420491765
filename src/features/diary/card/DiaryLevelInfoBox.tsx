import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { DIARY_MAX_LEVEL } from '#/rules';
import { IMAGES } from '#/ui/pictures/diary';
import { Picture } from '#/ui/views/Picture';

const FADE_MS = 500;

type Props = { starCount: number; isWatchMode?: boolean };

/** The page's level in stars, which glitter while it is new. */
export const DiaryLevelInfoBox = ({ starCount, isWatchMode = false }: Props) => (
  <View style={styles.row}>
    {starCount > 0 &&
      Array.from({ length: DIARY_MAX_LEVEL }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place
        <View key={index}>
          <Picture source={IMAGES.STAR_MONO} style={styles.star} />
          {index < starCount && (
            <Animated.View style={[styles.gold, !isWatchMode && styles.glitter]}>
              <Picture source={IMAGES.STAR} style={styles.star} />
            </Animated.View>
          )}
        </View>
      ))}
  </View>
);

const styles = {
  row: { height: 30, flexDirection: 'row', alignItems: 'center' },
  star: { width: 24, height: 24, marginHorizontal: 4 },
  gold: { position: 'absolute' },
  glitter: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
    animationDuration: FADE_MS,
    animationDelay: FADE_MS,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
} as const;
