import { useWindowDimensions } from 'react-native';
import { APP_MAX_WIDTH } from '#/ui/layout';

const DESIGN = { width: 375, height: 812 };
const MAX_SCALE = 1.25;

/** How much larger this window is than the one that the design was drawn for. */
export const useRelativeSize = ({ shouldUseMaxScale = true } = {}) => {
  const window = useWindowDimensions();
  const limit = shouldUseMaxScale ? MAX_SCALE : Number.POSITIVE_INFINITY;
  return {
    scale: Math.min(Math.min(window.width, APP_MAX_WIDTH) / DESIGN.width, limit),
    scaleV: Math.min(window.height / DESIGN.height, limit),
  };
};
