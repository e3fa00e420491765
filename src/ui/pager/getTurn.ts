/** Units a second: a flick this fast turns however short it was. */
const FLICK = 150;

type Swipe = { translationX: number; velocityX: number };

/** How many places a swipe turns, counted from left to right. Whoever flicks back has changed their mind. */
export const getTurn = ({ translationX, velocityX }: Swipe, width: number) => {
  'worklet';
  const way = Math.sign(translationX);
  const isTurned = Math.abs(translationX) > width / 2 || velocityX * way > FLICK;
  return isTurned ? -way : 0;
};
