import { type ReactNode, useState } from 'react';
import { SwipePlace, SwipeStrip } from './SwipeStrip';

type Props = {
  index: number;
  onTurn: (index: number) => void;
  /** Builds each one when it is first shown, instead of all at once. */
  isLazy?: boolean;
  children: ReactNode[];
};

/** Pages side by side, turned by swiping or by the caller's `TabTitles`. Once built, a page stays. */
export function SwipedTabs({ index, onTurn, isLazy = false, children }: Props) {
  const [built, setBuilt] = useState([index]);
  if (!built.includes(index)) setBuilt([...built, index]);

  return (
    <SwipeStrip place={index} leftmost={0} rightmost={children.length - 1} onTurn={onTurn}>
      {children.map((child, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the tabs never change places
        <SwipePlace key={at} at={at} isInSight={at === index}>
          {(!isLazy || built.includes(at)) && child}
        </SwipePlace>
      ))}
    </SwipeStrip>
  );
}
