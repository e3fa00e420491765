import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { pressOnSpace } from '#/ui/buttons/pressOnSpace';
import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable';
import { ICONS } from '#/ui/pictures/icons';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from './Picture';

type Props = Omit<TouchableProps, 'style' | 'onPress' | 'children'> & {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  /** The box's line while unchecked. */
  tintColor?: string;
  onTintColor?: string;
  onCheckColor?: string;
  onFillColor?: string;
  style?: StyleProp<ViewStyle>;
};

export function CheckBox({
  value,
  onValueChange,
  tintColor,
  onTintColor,
  onCheckColor,
  onFillColor,
  style,
  ...props
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  const toggle = () => onValueChange?.(!value);
  return (
    <Touchable
      hitSlop={15}
      {...props}
      {...pressOnSpace(toggle)}
      accessibilityRole="checkbox"
      aria-checked={value}
      onPress={toggle}
      style={[styles.place, style]}
    >
      <View
        style={[
          styles.box,
          value
            ? {
                borderColor: onTintColor ?? colors.main700,
                backgroundColor: onFillColor ?? colors.main700,
              }
            : { borderColor: tintColor ?? colors.mono500 },
        ]}
      >
        {value && (
          <Picture
            source={ICONS.CHECK}
            tintColor={onCheckColor ?? colors.mono100}
            resizeMode="contain"
            style={styles.check}
          />
        )}
      </View>
    </Touchable>
  );
}

const isAndroid = Platform.OS === 'android';

const styles = {
  place: {
    width: isAndroid ? 34 : 18,
    height: isAndroid ? 22 : 18,
    marginTop: 2,
    marginRight: isAndroid ? 2 : 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    width: 18,
    height: 18,
    borderWidth: 1.5,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  check: { width: 16, height: 16 },
} as const;
