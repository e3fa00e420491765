/*
 * Draws one memo of the list as a small, slightly tilted note that reports its id when pressed.
 * The text comes from the store through the fragment key, the tilt from the place in the list, and
 * the size from the column fit.
 */
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleMemoFragment$key } from '#/__generated__/CoupleMemoFragment.graphql';
import { MemoBox } from '#/features/memos/MemoBox';
import { useColumnFit } from '#/features/memos/useColumnFit';
import { getNickname } from '#/operations/couple/partners';
import { coupleMemoFragment } from '#/operations/coupleMemo/CoupleMemo';
import { Touchable } from '#/ui/buttons/Touchable';

/** In degrees: nobody hangs up a note quite straight. */
const TILTS = [-1.4, 1.1, 0.9, -1.2, -0.8, 1.3];

type Props = {
  fragmentKey: CoupleMemoFragment$key;
  /** Counted from 0. */
  place: number;
  /**
   * Receives the id read from the fragment.
   */
  onPress?: (id: string) => void;
};

export function MemoListItem({ fragmentKey, place, onPress }: Props) {
  const { id, text, isActive, createdAt, writer } = useFragment(coupleMemoFragment, fragmentKey);
  const fit = useColumnFit();
  // The remainder keeps the index within the six tilts: place 7 gives 7 % 6 = 1, so 1.1deg. The
  // tilt belongs to the place, not the memo, so a memo that moves up one place changes its tilt.
  const tilt = `${TILTS[place % TILTS.length]}deg`;
  return (
    <View style={[styles.cell, { height: 212 * fit }]}>
      <Touchable
        onPress={() => onPress?.(id)}
        style={{ transform: [{ scale: 0.6 * fit }, { rotate: tilt }] }}
      >
        {/* The list is scrolled here, not the memo. */}
        <View style={styles.untouchable}>
          <MemoBox
            status="read"
            memo={text}
            name={getNickname(writer)}
            date={createdAt}
            selected={isActive}
          />
        </View>
      </Touchable>
    </View>
  );
}

const styles = {
  cell: { alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
} as const;
