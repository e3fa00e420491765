import type { ImageStyle } from 'react-native';
import { DIARY_MAX_LEVEL } from '#/rules';
import { IMAGES } from '#/ui/pictures/diary';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { Picture } from '#/ui/views/Picture';

const FADE_MS = 700;
const PAUSE_MS = 150;

const sticker = (width: number, height: number, place: ImageStyle): ImageStyle => ({
  position: 'absolute',
  width,
  height,
  ...place,
});

/** In the order in which they are stuck on. */
const GROUPS = [
  [
    { source: IMAGES.diaryFrame2Sticker1, style: sticker(375, 500, { top: 0, left: 0 }) },
    { source: IMAGES.diaryFrame3Sticker1, style: sticker(52, 60, { top: 210, left: 0 }) },
    { source: IMAGES.diaryFrame3Sticker2, style: sticker(50, 62, { top: 100, right: -5 }) },
  ],
  [
    { source: IMAGES.diaryFrame4Sticker1, style: sticker(58, 36, { top: 5, right: 60 }) },
    { source: IMAGES.diaryFrame4Sticker2, style: sticker(50, 48, { bottom: 130, left: 15 }) },
    { source: IMAGES.diaryFrame4Sticker3, style: sticker(50, 62, { bottom: 170, right: -5 }) },
  ],
  [
    { source: IMAGES.diaryFrame5Sticker1, style: sticker(58, 36, { top: 0, right: 10 }) },
    { source: IMAGES.diaryFrame5Sticker2, style: sticker(88, 50, { bottom: 0, left: 52 }) },
    { source: IMAGES.diaryFrame5Sticker3, style: sticker(60, 58, { bottom: 0, right: 20 }) },
  ],
];

type Props = {
  itemCount: number;
  /** Shows them all at once. */
  isWhole: boolean;
};

/** What decorates a page from its second level on. */
export function Sticker({ itemCount, isWhole }: Props) {
  // They are new on the second level alone.
  const areStuckOn = !isWhole && itemCount < DIARY_MAX_LEVEL;
  const duration = isWhole ? 0 : FADE_MS;
  return (
    <OpacityAnimatedView from={isWhole ? 1 : 0} duration={duration} style={styles.layer}>
      {GROUPS.map((group, index) => (
        <OpacityAnimatedView
          // biome-ignore lint/suspicious/noArrayIndexKey: the groups never change places
          key={index}
          from={areStuckOn ? 0 : 1}
          duration={duration}
          delay={areStuckOn ? index * (FADE_MS + PAUSE_MS) : 0}
          style={styles.group}
        >
          {group.map(({ source, style }) => (
            <Picture key={JSON.stringify(style)} source={source} style={style} />
          ))}
        </OpacityAnimatedView>
      ))}
    </OpacityAnimatedView>
  );
}

const styles = {
  layer: { position: 'absolute', top: 0, left: 2.5, width: 370, height: 500 },
  group: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
} as const;
