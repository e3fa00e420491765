import { type ReactNode, useState } from 'react';
import { SwipePlace, SwipeStrip } from '#/ui/pager/SwipeStrip';

type Props = {
  /** What is in view; all are counted in the order of time. */
  shown: number;
  first: number;
  last: number;
  onTurn: (count: number) => void;
  onPassEnd?: () => void;
  draw: (count: number) => ReactNode;
};

/** Months, weeks or days in one row, turned one by one. Only the one in view and its neighbours are built. */
export function NeighbourStrip({ shown, first, last, onTurn, onPassEnd, draw }: Props) {
  const [strip, setStrip] = useState({ shown, jumps: 0 });
  // On the way past many it would be empty, so that a new one begins there.
  const isJump = Math.abs(shown - strip.shown) > 1;
  if (shown !== strip.shown) setStrip({ shown, jumps: strip.jumps + Number(isJump) });
  return (
    <SwipeStrip
      key={strip.jumps}
      place={shown - first}
      leftmost={0}
      rightmost={last - first}
      onTurn={(place) => onTurn(first + place)}
      onPassEnd={onPassEnd}
    >
      {[shown - 1, shown, shown + 1].map(
        (count) =>
          count >= first &&
          count <= last && (
            <SwipePlace key={count} at={count - first} isInSight={count === shown}>
              {draw(count)}
            </SwipePlace>
          ),
      )}
    </SwipeStrip>
  );
}
