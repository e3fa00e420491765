/*
 * Fills the strip at the room with two lines of text, the whole of which can be pressed. The
 * caller supplies both texts and the handler, while the room's context decides how large the first
 * line is.
 */
import { useShrinkage } from '#/features/petRoom/roomContext';
import { StripSheet } from '#/features/petRoom/StripSheet';
import { Touchable } from '#/ui/buttons/Touchable';
import { DORMANT_IMAGES } from '#/ui/pictures/dormant';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = {
  onPress: () => void;
  text: string;
  subText: string;
  /** Handed in by the strip that it covers. */
  height?: number;
};

/** Says that the stone can be woken; a press begins it. */
export function DormantUnlockBottomBox({ onPress, text, subText, height }: Props) {
  const { colors } = usePairloTheme().theme.main;
  // A shrinkage below 1 means that the room is drawn smaller than its full size; the bold line
  // then drops to 12 on a line height of 18, while the second line keeps its size.
  const isRoomSmall = useShrinkage() < 1;
  return (
    <StripSheet source={DORMANT_IMAGES.BACKGROUND_TEXT_BOX} height={height}>
      <Touchable onPress={onPress} style={styles.press}>
        <Typography variant="body1Bold" style={isRoomSmall && styles.smallText}>
          {text}
        </Typography>
        <Typography variant="description" style={{ color: colors.mono800 }}>
          {subText}
        </Typography>
      </Touchable>
    </StripSheet>
  );
}

const styles = {
  smallText: { fontSize: 12, lineHeight: 18 },
  press: { alignSelf: 'stretch', flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5 },
} as const;
