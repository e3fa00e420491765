import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable';
import { useSettled } from '#/ui/hooks/useSettled';
import { TypeWriter } from '#/ui/text/TypeWriter';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { stringUtil } from '#/utils/stringUtil';
import { useRoom, useShrinkage } from './roomContext';

/** Of texts that follow each other more quickly only the last is shown. */
const SETTLING_MS = 500;

type Props = TouchableProps & {
  text: string;
  subText?: string;
  /** Until then nothing is said. */
  isWaiting?: boolean;
  /** Handed in by the strip that it fills. */
  height?: number;
};

const MARGIN = 17.5;

/** Says something to the couple, letter by letter; a press does it. */
export function BottomTextBox({ text, subText, isWaiting, height, style, ...props }: Props) {
  const { aspectRatio, isPreviewMode } = useRoom();
  const shown = stringUtil.sanitize(useSettled(text, SETTLING_MS));
  const scale = useShrinkage();
  const { colors } = usePairloTheme().theme.main;
  const textStyle = { fontSize: Math.max(14 * scale, 12), lineHeight: 27 * scale };
  return (
    <Touchable
      {...props}
      style={[styles.box, { height, paddingHorizontal: MARGIN * aspectRatio }, style]}
    >
      <TypeWriter
        text={shown}
        isWaiting={isWaiting}
        variant="title3Bold"
        numberOfLines={subText ? 2 : 3}
        style={isPreviewMode ? styles.previewText : textStyle}
      />
      {subText && (
        <Typography
          variant="description"
          numberOfLines={1}
          style={{ fontSize: Math.max(12 * scale, 10), color: colors.mono700 }}
        >
          {subText}
        </Typography>
      )}
    </Touchable>
  );
}

const styles = {
  box: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  previewText: { fontSize: 10, lineHeight: 16 },
} as const;
