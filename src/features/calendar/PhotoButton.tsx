import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/kinlog';
import { Picture } from '#/ui/views/Picture';
import { Photo } from './Photo';

type PhotoCard = { url?: string; isMine?: boolean; kinlogNodeId?: string };

type Props = PhotoCard & {
  /** What a press does, for screen readers. */
  label?: string;
  onPress?: (photo: PhotoCard) => void;
  horizontalPosition?: 'left' | 'right';
  /** Then presses go through it. */
  disabled?: boolean;
  isGrayscaled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A photo as a print, or the place of one that is still to be taken. */
export function PhotoButton({
  url,
  isMine,
  kinlogNodeId,
  label,
  onPress,
  horizontalPosition = 'left',
  disabled = false,
  isGrayscaled = false,
  style,
}: Props) {
  const empty = horizontalPosition === 'left' ? IMAGES.PHOTO_CARD_LEFT : IMAGES.PHOTO_CARD_RIGHT;
  const print = url ? (
    <>
      <Photo
        url={url}
        isGrayscaled={isGrayscaled}
        style={[StyleSheet.absoluteFill, styles.photo]}
      />
      <Picture
        source={IMAGES.PHOTO_MASKING}
        resizeMode="contain"
        style={[StyleSheet.absoluteFill, styles.fill]}
      />
    </>
  ) : (
    <Picture source={empty} resizeMode="contain" style={styles.fill} />
  );
  if (disabled) return <View style={[styles.card, style]}>{print}</View>;
  return (
    <Touchable
      activeOpacity={0.7}
      aria-label={label}
      onPress={() => onPress?.({ url, isMine, kinlogNodeId })}
      style={[styles.card, style]}
    >
      {print}
    </Touchable>
  );
}

const styles = {
  card: { width: 133, height: 133, borderRadius: 5 },
  photo: { borderRadius: 8 },
  fill: { width: '100%', height: '100%' },
} as const;
