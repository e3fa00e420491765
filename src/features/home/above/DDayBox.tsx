/*
 * Shows the couple's day count as a button. The start date from the fragment goes through useDDay
 * to the text, while the couple's status decides whether a press reaches onPress.
 */
import { useFragment } from 'react-relay';
import type { CoupleDDayFragment$key } from '#/__generated__/CoupleDDayFragment.graphql';
import { coupleDDayFragment } from '#/operations/couple/Couple';
import { Touchable } from '#/ui/buttons/Touchable';
import { DDayText } from '#/ui/text/DDayText';
import { useDDay } from './useDDay';

type Props = { fragmentKey: CoupleDDayFragment$key; onPress: () => void };

export function DDayBox({ fragmentKey, onPress }: Props) {
  const { status, startDate } = useFragment(coupleDDayFragment, fragmentKey);
  const dDay = useDDay(startDate);
  // Any status other than CONNECTED, a missing one included, disables the button and takes the
  // text out of touch handling.
  const isConnected = status === 'CONNECTED';
  return (
    <Touchable onPress={onPress} disabled={!isConnected} hitSlop={7}>
      <DDayText
        dDay={dDay}
        // Until they connect, a finger here looks for the names above.
        style={!isConnected && styles.untouched}
        styles={{ label: styles.label }}
      />
    </Touchable>
  );
}

const styles = { label: { fontSize: 17 }, untouched: { pointerEvents: 'none' } } as const;
