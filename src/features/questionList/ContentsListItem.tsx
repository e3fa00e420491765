/*
 * Lays out one question as a row with its number, a title on a single line and a rule beneath. The
 * parent supplies plain values and the press handler; no data is read here.
 */
import { View } from 'react-native';
import { BookmarkHighlightedText } from '#/features/questions/questionBox/BookmarkHighlightedText';
import { Touchable } from '#/ui/buttons/Touchable';
import { RowRule } from '#/ui/rows/RowRule';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { stringUtil } from '#/utils/stringUtil';

type Props = {
  number: number;
  description: string;
  /** Not answered by both yet. It opens all the same. */
  disabled: boolean;
  isBookmarked: boolean;
  onPress: () => void;
};

/**
 * Pads to two digits and never cuts: 7 becomes "07", 123 stays "123".
 */
const numberToCountString = (number: number) => String(number).padStart(2, '0');

/** A question as one line of a table of contents. */
export function ContentsListItem({ number, description, disabled, isBookmarked, onPress }: Props) {
  // The disabled state only greys the number. It isn't passed to Touchable, so the row keeps
  // reacting to presses.
  const { main700, mono500 } = usePairloTheme().theme.main.colors;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <Typography
          variant="number4"
          textAlign="right"
          style={[styles.number, { color: disabled ? mono500 : main700 }]}
        >
          {`#${numberToCountString(number)} `}
        </Typography>
        <View style={styles.title}>
          <BookmarkHighlightedText
            text={stringUtil.sanitize(description, { replaceNewLineToBlank: true })}
            isHighlighted={isBookmarked}
            variant="body2Bold"
            numberOfLines={1}
          />
        </View>
      </View>
      <RowRule inset={20} />
    </Touchable>
  );
}

/**
 * The minimum width with right alignment lines up short numbers across rows, while longer ones may
 * grow. The title takes the remaining width.
 */
const styles = {
  row: { height: 60, justifyContent: 'center', paddingHorizontal: 20 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  number: { minWidth: 34 },
  title: { flex: 1, flexDirection: 'row' },
} as const;
