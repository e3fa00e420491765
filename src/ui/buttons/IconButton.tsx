import type { ImageSourcePropType } from 'react-native';
import { getRelativeSize } from '#/ui/theme/getRelativeSize';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { Touchable, type TouchableProps } from './Touchable';

type Props = TouchableProps & {
  source?: ImageSourcePropType;
  size?: number;
  width?: number;
  height?: number;
  tintColor?: string;
};

export function IconButton({
  source,
  size = 30,
  width = size,
  height = size,
  tintColor,
  style,
  ...props
}: Props) {
  const { theme } = usePairloTheme();
  return (
    <Touchable
      hitSlop={8}
      {...props}
      style={[
        styles.box,
        {
          width: getRelativeSize(width, theme.scale),
          height: getRelativeSize(height, theme.scale),
        },
        style,
      ]}
    >
      <Picture
        source={source}
        tintColor={tintColor}
        resizeMode="contain"
        style={{ width, height }}
      />
    </Touchable>
  );
}

const styles = { box: { alignItems: 'center', justifyContent: 'center' } } as const;
