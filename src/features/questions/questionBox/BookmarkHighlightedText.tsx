import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Typography, type TypographyProps } from '#/ui/text/Typography';

type Props = Omit<TypographyProps, 'children'> & {
  text: string;
  isHighlighted: boolean;
  isTitleCentered?: boolean;
};

/** A text with a highlighter's band behind its words, which fades when the bookmark changes. */
export function BookmarkHighlightedText({
  text,
  isHighlighted,
  isTitleCentered = false,
  ...props
}: Props) {
  const bandColor = { backgroundColor: isHighlighted ? HIGHLIGHT : TRANSPARENT };

  if (props.numberOfLines === 1) {
    return (
      <View style={[styles.singleLine, isTitleCentered && styles.centered]}>
        <Animated.View style={[styles.band, styles.singleLineBand, bandColor]} />
        <Typography {...props} textAlign="left" style={[styles.singleLineText, props.style]}>
          {text}
        </Typography>
      </View>
    );
  }
  return text.split('\n').map((line, lineIndex) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place in the text
    <View key={lineIndex} style={[styles.line, isTitleCentered && styles.centeredLine]}>
      {line.split(' ').map((word, index, words) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: so is a word
        <View key={index} style={styles.word}>
          <Animated.View style={[styles.band, bandColor]} />
          <Typography {...props} textAlign={isTitleCentered ? 'center' : 'left'}>
            {index < words.length - 1 ? `${word} ` : word}
          </Typography>
        </View>
      ))}
    </View>
  ));
}

const HIGHLIGHT = 'rgba(249, 143, 117, 0.13)';
const TRANSPARENT = 'rgba(249, 143, 117, 0)';

const styles = {
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  centeredLine: { justifyContent: 'center' },
  // Where a language has no blanks, a word can be longer than the line.
  word: { flexShrink: 1 },
  band: {
    position: 'absolute',
    top: 6,
    bottom: 5,
    left: 0,
    right: 0,
    transitionProperty: 'backgroundColor',
    transitionDuration: 600,
  },
  singleLine: { flexShrink: 1, marginRight: 10 },
  singleLineBand: { bottom: 4 },
  singleLineText: { letterSpacing: 0.68 },
  centered: { alignSelf: 'center' },
} as const;
