import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { ScrollView, type TextInputInstance, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { countGraphemes } from 'unicode-segmenter/grapheme';
import { MEMO_MAX_CHARACTER_COUNT } from '#/rules';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { MemoInfo } from './MemoInfo';
import { MemoInput } from './MemoInput';

const FADE_MS = 2500;
const TEXT_HEIGHT = 230;
const TEXT_PADDING = 10;

type Props = {
  status: 'read' | 'write';
  memo?: string;
  name: string;
  date?: string;
  /** The text fades in, as if it had just been written. */
  confirm?: boolean;
  /** It hangs at home. */
  selected?: boolean;
  inputRef?: Ref<TextInputInstance>;
  onChangeText?: (text: string) => void;
};

/** A memo on its paper, to read or to write. */
export function MemoBox({
  status,
  memo = '',
  name,
  date,
  confirm = false,
  selected = false,
  inputRef,
  onChangeText,
}: Props) {
  const isWriting = status === 'write';
  const text = <MemoText text={memo} />;
  return (
    <View style={styles.card}>
      <Picture source={IMAGES.BACKGROUND_MEMO} style={styles.paper} />
      <MemoInfo name={name} date={date} />
      {isWriting && <MemoInput autoFocus ref={inputRef} value={memo} onChangeText={onChangeText} />}
      {!isWriting && (confirm ? <FadingIn>{text}</FadingIn> : text)}
      <Picture source={LOGOTYPES.PAIRLO_LOGO} resizeMode="contain" style={styles.watermark} />
      {!isWriting && selected && <Picture source={IMAGES.CHECK} style={styles.seal} />}
      {isWriting && <LetterCount text={memo} />}
    </View>
  );
}

/** A long one scrolls, by keys too, and shows that it goes on. */
function MemoText({ text }: { text: string }) {
  const [height, setHeight] = useState(0);
  const [offset, setOffset] = useState(0);
  const hidden = height - TEXT_PADDING - TEXT_HEIGHT;
  return (
    <View>
      <ScrollView
        tabIndex={hidden > 0 ? 0 : undefined}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
        onContentSizeChange={(_, size) => setHeight(size)}
        style={styles.scroll}
        contentContainerStyle={styles.text}
      >
        <Typography variant="body3Regular" textAlign="left">
          {text}
        </Typography>
      </ScrollView>
      {/* Untinted: a shared picture would show the tint as a square. */}
      {hidden > offset && <Picture source={ICONS.CHEVRON} style={styles.goesOn} />}
    </View>
  );
}

function FadingIn({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    // Slow at first, while the tape sticks.
    opacity.value = withTiming(1, { duration: FADE_MS, easing: Easing.in(Easing.quad) });
  }, [opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

function LetterCount({ text }: { text: string }) {
  const { red400, mono500 } = usePairloTheme().theme.main.colors;
  const count = countGraphemes(text);
  const color = count > MEMO_MAX_CHARACTER_COUNT ? red400 : mono500;
  return (
    <Typography variant="description" style={[styles.count, text !== '' && { color }]}>
      {`${count}/${MEMO_MAX_CHARACTER_COUNT}`}
    </Typography>
  );
}

const styles = {
  card: { width: 300, height: 351, paddingHorizontal: 20, paddingTop: 17 },
  paper: { position: 'absolute', top: 0, left: 0, width: 300, height: 351 },
  scroll: { height: TEXT_HEIGHT, flexGrow: 0 },
  text: { paddingBottom: TEXT_PADDING },
  goesOn: {
    position: 'absolute',
    bottom: -18,
    alignSelf: 'center',
    width: 22,
    height: 22,
    opacity: 0.5,
    transform: [{ rotate: '90deg' }],
  },
  watermark: {
    position: 'absolute',
    left: 0,
    bottom: 15,
    width: 300,
    height: 25,
    opacity: 0.2,
  },
  seal: { position: 'absolute', right: 10, bottom: 10, width: 55, height: 55 },
  count: { position: 'absolute', right: 20, bottom: 20 },
} as const;
