import { useTranslation } from 'react-i18next';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { IMAGES } from '#/ui/pictures/diary';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { Typography } from '#/ui/text/Typography';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { Picture } from '#/ui/views/Picture';
import { DiarySprite } from './DiarySprite';
import { DiaryText } from './DiaryText';
import { Sticker } from './Sticker';

type Props = {
  /** The page's level; 0 for one that the couple has yet to find. */
  itemCount: number;
  spriteImage?: SpriteRecord;
  title?: string;
  description?: string;
  /** Shows everything at once. */
  isWatchMode?: boolean;
  /** Ends the entrance, so that a picture of the card holds everything. */
  stopTyping?: boolean;
  withoutBackground?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Narrower screens show it smaller. */
const CARD = { width: 375, height: 500 };

const isAndroid = Platform.OS === 'android';

/** A leaf of the pet's drawing pad: a picture, and below it what the pet has written. */
export function DiaryCard({
  itemCount,
  spriteImage,
  title,
  description,
  isWatchMode = false,
  stopTyping = false,
  withoutBackground = false,
  containerStyle,
}: Props) {
  const { t } = useTranslation();
  const isWhole = isWatchMode || stopTyping;
  const isTyped = itemCount === 1 && !isWhole;
  const scale = Math.min(1, useDimensions().width / CARD.width);
  return (
    <View style={[{ width: CARD.width * scale, height: CARD.height * scale }, containerStyle]}>
      <View style={[styles.card, { transform: [{ scale }] }]}>
        {!withoutBackground && (
          <Picture
            source={isAndroid ? IMAGES.BACKGROUND_ANDROID : IMAGES.BACKGROUND}
            resizeMode={isAndroid ? 'cover' : 'repeat'}
            style={styles.whole}
          />
        )}
        <OpacityAnimatedView
          from={isTyped ? 0 : 1}
          duration={isTyped ? 700 : 0}
          style={styles.place}
        >
          {spriteImage ? (
            <DiarySprite sprite={spriteImage} level={itemCount} width={300} />
          ) : (
            <Picture source={IMAGES.DIARY_NONE} style={styles.picture} />
          )}
        </OpacityAnimatedView>
        <Picture source={IMAGES.diaryFrame1} style={styles.whole} />
        {itemCount > 1 && <Sticker itemCount={itemCount} isWhole={isWhole} />}
        <OpacityAnimatedView
          from={isTyped ? 0 : 1}
          duration={isTyped ? 2200 : 0}
          style={styles.text}
        >
          {itemCount > 0 && (
            <Typography variant="petDiary3" style={styles.title}>
              {title}
            </Typography>
          )}
          <DiaryText
            text={description?.replaceAll('\\n', '\n') || t('sp1205.emptyDescription')}
            isTyped={isTyped}
          />
        </OpacityAnimatedView>
      </View>
    </View>
  );
}

const styles = {
  card: { ...CARD, transformOrigin: 'top left' },
  whole: { ...CARD, position: 'absolute', top: 0, left: 0 },
  place: { position: 'absolute', top: 50, left: 37.5 },
  picture: { width: 300, height: 300 },
  text: { position: 'absolute', top: 347, left: 39, width: 297 },
  title: { marginBottom: 5 },
} as const;
