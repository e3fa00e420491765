import { View } from 'react-native';
import { TextButton } from '#/ui/buttons/TextButton';
import { Touchable } from '#/ui/buttons/Touchable';
import { HOME_STATUS_SPRITES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

const BUBBLES = {
  question: HOME_STATUS_SPRITES.QUESTION,
  evolve: HOME_STATUS_SPRITES.QUESTION,
  pebble: HOME_STATUS_SPRITES.PEBBLE,
  letter: HOME_STATUS_SPRITES.LETTER,
  battery: HOME_STATUS_SPRITES.BATTERY,
};

export type IndicatorStatus = keyof typeof BUBBLES | 'fork';

type Props = {
  status: IndicatorStatus;
  forkButtonTitle: string;
  onPressFork?: () => void;
  /** Handed in by the room. */
  aspectRatio?: number;
};

/** Above the pet: what the couple can do next, or the button that nudges the partner. */
export function HomeStatusIndicatorBox({
  status,
  forkButtonTitle,
  onPressFork,
  aspectRatio = 1,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View pointerEvents="box-none" style={[styles.place, { bottom: 305 * aspectRatio }]}>
      {status === 'fork' ? (
        <TextButton
          title={forkButtonTitle}
          textVariant="body1Regular"
          onPress={onPressFork}
          style={[styles.paper, { backgroundColor: colors.waitingFill }]}
        />
      ) : (
        // The text below the pet says the same, and can be pressed.
        <Touchable aria-hidden focusable={false} activeOpacity={0.7}>
          <LoopingSprite key={status} sprite={BUBBLES[status]} width={70} />
        </Touchable>
      )}
    </View>
  );
}

const styles = {
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  // Any wallpaper may lie behind it.
  paper: {
    minWidth: 0,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 18,
    opacity: 0.94,
  },
} as const;
