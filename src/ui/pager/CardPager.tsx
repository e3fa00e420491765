import { type ReactNode, useState } from 'react';
import { SwipePlace, SwipeStrip } from './SwipeStrip';

type Props<Item> = {
  items: readonly Item[];
  index: number;
  getKey: (item: Item) => string;
  /** The end at which the first one lies. */
  firstAt: 'left' | 'right';
  onTurn: (index: number) => void;
  renderCard: (item: Item) => ReactNode;
};

/**
 * Turns one card for each swipe. Only the card shown and its neighbours are mounted, each at a fixed place
 * counted from the card shown first, so that cards can join at both ends while nothing on screen moves. Once that
 * card is gone, the one in sight takes its part.
 */
export function CardPager<Item>({
  items,
  index,
  getKey,
  firstAt,
  onTurn,
  renderCard,
}: Props<Item>) {
  const keyInSight = items[index] && getKey(items[index]);
  const [firstKey, setFirstKey] = useState(keyInSight);
  const zero = items.findIndex((item) => getKey(item) === firstKey);
  if (zero < 0 && keyInSight !== undefined) setFirstKey(keyInSight);
  const way = firstAt === 'left' ? 1 : -1;
  const placeOf = (position: number) => (position - zero) * way;
  const ends = [placeOf(0), placeOf(items.length - 1)];

  return (
    <SwipeStrip
      key={firstKey}
      place={placeOf(index)}
      leftmost={Math.min(...ends)}
      rightmost={Math.max(...ends)}
      onTurn={(place) => onTurn(zero + place * way)}
    >
      {[index - 1, index, index + 1].map((position) => {
        const item = items[position];
        return (
          item && (
            <SwipePlace key={getKey(item)} at={placeOf(position)} isInSight={position === index}>
              {renderCard(item)}
            </SwipePlace>
          )
        );
      })}
    </SwipeStrip>
  );
}
