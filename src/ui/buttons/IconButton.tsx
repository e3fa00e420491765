import type { ImageSourcePropType } from 'react-native';
import { useSized } from '#/ui/theme/useSized';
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
  const sized = useSized();
  return (
    <Touchable
      hitSlop={8}
      {...props}
      style={[
        styles.box,
        {
          width: sized(width),
          height: sized(height),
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
