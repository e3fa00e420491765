import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { MineralAnimatedInfoBox } from '#/ui/currency/MineralAnimatedInfoBox';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';

type Props = {
  source: ImageSourcePropType;
  /** In pebbles. */
  price: number;
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: { image?: StyleProp<ImageStyle>; title?: StyleProp<TextStyle> };
};

export function ItemCommonBox({ source, price, title, onPress, style, styles: own }: Props) {
  const sized = useSized();
  const size = sized(55);
  return (
    <Touchable
      activeOpacity={0.7}
      aria-label={`${title}, ${price}`}
      onPress={onPress}
      style={[styles.card, { height: sized(120) }, style]}
    >
      <Picture
        source={IMAGES.BACKGROUND_ITEM_BUTTON_BOX}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      <Picture source={source} style={[{ width: size, height: size }, own?.image]} />
      <Typography variant="itemBody" shrinks numberOfLines={1} style={[styles.title, own?.title]}>
        {title}
      </Typography>
      <MineralAnimatedInfoBox amount={price} style={styles.price} />
    </Touchable>
  );
}

const styles = {
  card: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  face: { width: '100%', height: '100%' },
  title: { width: '100%', marginTop: 3, paddingHorizontal: 2 },
  price: { height: 28 },
} as const;
