/** The square that is cut out of a picture, in the picture's own pixels. */
export type CropArea = { left: number; top: number; side: number };

/** Where the fingers lie, counted in sides of the frame from its upper left, and how far they are apart. */
export type Grip = { x: number; y: number; span: number };

type Size = { width: number; height: number };

const LARGEST_ZOOM = 5;

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

export const wholeWidth = ({ width, height }: Size): CropArea => {
  const side = Math.min(width, height);
  return { left: (width - side) / 2, top: (height - side) / 2, side };
};

/** What lay below the fingers stays below them, as far as the picture reaches. */
export const follow = (area: CropArea, picture: Size, from: Grip, to: Grip): CropArea => {
  const largest = Math.min(picture.width, picture.height);
  const side = within((area.side * from.span) / to.span, largest / LARGEST_ZOOM, largest);
  const left = area.left + from.x * area.side - to.x * side;
  const top = area.top + from.y * area.side - to.y * side;
  return {
    side,
    left: within(left, 0, picture.width - side),
    top: within(top, 0, picture.height - side),
  };
};

export const gripOf = (fingers: readonly { x: number; y: number }[]): Grip => {
  const [one = { x: 0, y: 0 }, other = one] = fingers;
  return {
    x: (one.x + other.x) / 2,
    y: (one.y + other.y) / 2,
    span: other === one ? 1 : Math.max(Math.hypot(one.x - other.x, one.y - other.y), 0.01),
  };
};
