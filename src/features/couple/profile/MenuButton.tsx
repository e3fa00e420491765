import type { ImageSourcePropType } from 'react-native';
import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = TouchableProps & { source: ImageSourcePropType; text: string };

export function MenuButton({ source, text, ...props }: Props) {
  return (
    <Touchable activeOpacity={0.7} {...props} style={styles.tile}>
      <Picture source={source} style={styles.picture} />
      <Typography variant="body2Regular" numberOfLines={1} style={styles.caption}>
        {text}
      </Typography>
    </Touchable>
  );
}

const styles = {
  tile: { flex: 1, height: 100, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 50, height: 50 },
  // "Nubbits Tagebuch" is wider than its tile.
  caption: { width: 110, maxWidth: 110 },
} as const;
