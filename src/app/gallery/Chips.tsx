/*
 * Draws a wrapping row of chips that acts as a radio group. The caller holds the choice: a press
 * only reports the name, and the highlight moves once `chosen` comes back changed.
 */
import { View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/**
 * Names are label, React key and identity in one, so they must differ. If `chosen` is not among
 * them, no chip is highlighted.
 */
type Props = { names: string[]; chosen: string; onChoose: (name: string) => void };

/** One of several, in rows. */
export function Chips({ names, chosen, onChoose }: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View role="radiogroup" style={styles.row}>
      {names.map((name) => (
        <Touchable
          key={name}
          hitSlop={4}
          accessibilityRole="radio"
          aria-checked={name === chosen}
          onPress={() => onChoose(name)}
          style={[
            styles.chip,
            { backgroundColor: name === chosen ? colors.main500 : colors.waitingFill },
          ]}
        >
          <Typography variant="body3Bold">{name}</Typography>
        </Touchable>
      ))}
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 12 },
} as const;
