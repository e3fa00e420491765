/*
 * Draws one row of an item list: icon, texts and a button of fixed size. The cell keeps no state
 * and decides nothing about the item; label, disabled state and press handler all come from the
 * caller.
 */
import { type ImageSourcePropType, type TextStyle, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { RowRule } from '#/ui/rows/RowRule';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { ITEM_ROW } from './itemRow';

/**
 * Only icon and buttonTitle are required. Without a description its line is left out altogether,
 * and without onPress the button has nothing to call.
 */
type Props = {
  icon: ImageSourcePropType;
  /**
   * Used for both width and height, 24 by default; 'contain' fits a picture that isn't square
   * inside without distortion.
   */
  iconSize?: number;
  title?: string;
  description?: string;
  buttonTitle: string;
  disabled?: boolean;
  onPress?: () => void;
};

export function ItemCell({
  icon,
  iconSize = 24,
  title,
  description,
  buttonTitle,
  disabled = false,
  onPress,
}: Props) {
  const { mono500 } = usePairloTheme().theme.main.colors;
  return (
    <View role="listitem" style={ITEM_ROW}>
      <Picture source={icon} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
      <View style={styles.texts}>
        <Typography variant="body1Bold" textAlign="left" numberOfLines={2}>
          {title}
        </Typography>
        {description && (
          <Typography
            variant="body3Regular"
            textAlign="left"
            numberOfLines={2}
            style={[styles.description, { color: mono500 }]}
          >
            {description}
          </Typography>
        )}
      </View>
      <Button
        size="medium"
        title={buttonTitle}
        width={78}
        height={36}
        disabled={disabled}
        onPress={onPress}
      />
      <RowRule />
    </View>
  );
}

/**
 * The text column takes the width left over beside the icon and the 78-wide button, so long texts
 * wrap and are cut after two lines instead of pushing the button out. The cast lets textWrap, a
 * CSS property, pass as a text style.
 */
const styles = {
  texts: { flex: 1 },
  description: { textWrap: 'balance' } as TextStyle,
} as const;
