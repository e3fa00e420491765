import { useDimensions } from '#/ui/hooks/useDimensions';

/** The slides' pictures are drawn for a space of this size. */
const DRAWN = { width: 375, height: 420 };
const HEADER_AND_DOTS = 100;
const PICTURE_PART = 2 / 3;

/** Makes the slides' pictures smaller on small phones, so that nothing of them is cut off. */
export const useLandingScale = () => {
  const { width, height } = useDimensions();
  const room = (height - HEADER_AND_DOTS) * PICTURE_PART;
  return Math.min(1, width / DRAWN.width, room / DRAWN.height);
};
