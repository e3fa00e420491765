/*
 * Draws one pressable cell with a picture, one line of text and optional marks for new and chosen
 * things. It keeps no state: the caller says what is active and what a press does. The separator
 * stands outside the pressable part and depends on the cell's index and the number of columns.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ObjetImage, type ObjetSource } from '#/features/petRoom/ObjetImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';

/**
 * Before scaling. Whatever has to line up with these cells must pass it through useSized too.
 */
export const CELL_SIZE = 90;

type Props = {
  /**
   * Shown under the picture and also used as the button's label, so a text cut to one line is
   * still announced in full.
   */
  text: string;
  source: ObjetSource;
  onPress: () => void;
  /** Counted through the whole list. */
  index?: number;
  /**
   * Has to match the columns of the surrounding list, or separators appear at the wrong cells.
   */
  numColumns?: number;
  isNew?: boolean;
  /** Of things to choose from: it is the chosen one. */
  isActive?: boolean;
  /**
   * Leaves out the last cell of a row. With four columns, index 2 gives 3 % 4 = 3 and a line,
   * index 3 gives 4 % 4 = 0 and none.
   */
  shouldShowSeparator?: boolean;
  shouldPlaySpriteImage?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A place of the room, or something that can stand there. */
export function ObjetItemBoxLayout({
  text,
  source,
  onPress,
  index = 0,
  numColumns = 4,
  isNew = false,
  isActive,
  shouldShowSeparator = false,
  shouldPlaySpriteImage = false,
  style,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  const sized = useSized();
  const size = sized(CELL_SIZE);
  // The caller's style comes after the square size and can override it. An undefined isActive
  // leaves aria-pressed off, so the cell is a plain button; false makes it an unpressed toggle.
  return (
    <View style={[styles.cell, { width: size, height: size }, style]}>
      <Touchable aria-label={text} aria-pressed={isActive} onPress={onPress} style={styles.press}>
        <ObjetImage
          source={source}
          width={48}
          height={60}
          shouldPlaySpriteImage={shouldPlaySpriteImage}
        />
        <Typography variant="body4" shrinks numberOfLines={1} style={styles.text}>
          {text}
        </Typography>
        {isNew && <Picture source={IMAGES.LABEL_NEW} style={styles.new} />}
        {isActive && <Picture source={IMAGES.CHECK} style={styles.check} />}
      </Touchable>
      {shouldShowSeparator && (index + 1) % numColumns !== 0 && (
        <View style={[styles.separator, { backgroundColor: colors.hairline }]} />
      )}
    </View>
  );
}

const styles = {
  cell: { justifyContent: 'center' },
  press: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { alignSelf: 'stretch', textAlign: 'center', marginTop: 4, paddingHorizontal: 3 },
  new: { position: 'absolute', top: -3, left: 2, width: 34, height: 20 },
  check: { position: 'absolute', top: -4, right: 4, width: 28, height: 28 },
  separator: { position: 'absolute', right: 0, width: 1, height: 20 },
} as const;
