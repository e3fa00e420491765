/** A frame's shift of the sheet, so that it falls into the box. */
export type Shift = readonly [x: number, y: number];

type LayoutInput = {
  sheet: { width: number; height: number };
  rows: number;
  columns: number;
  width?: number;
  height?: number;
  frameWidth?: number;
  frameHeight?: number;
};

/** The size at which the whole sheet is drawn, and that of the one frame to see. */
export const spriteLayout = ({
  sheet,
  rows,
  columns,
  width,
  height,
  frameWidth,
  frameHeight,
}: LayoutInput) => {
  const own = { width: sheet.width / columns, height: sheet.height / rows };
  const scale = width ? width / own.width : height ? height / own.height : 1;
  const isScaled = Boolean(width || height);
  return {
    sheet: { width: sheet.width * scale, height: sheet.height * scale },
    frame: {
      width: width || (!isScaled && frameWidth) || own.width * scale,
      height: height || (!isScaled && frameHeight) || own.height * scale,
    },
  };
};

/** A frame list from position `first` on, with what stood before it at its end. */
export const framesFrom = (frames: readonly number[], first = 0) => {
  if (first <= 0) return frames;
  if (frames.length < 2 || first > frames.length) return frames.map(() => first);
  return [...frames.slice(first), ...frames.slice(0, first)];
};

export const shiftOf = (
  frame: number,
  columns: number,
  size: { width: number; height: number },
  offset: { x: number; y: number },
): Shift => [
  -(frame % columns) * size.width - offset.x,
  -Math.floor(frame / columns) * size.height - offset.y,
];
