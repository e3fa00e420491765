import { Dimensions, Platform, useWindowDimensions } from 'react-native';
import { APP_MAX_WIDTH } from '#/ui/layout';

/** Below this, the window of an Android phone is its screen without the system's bars. */
const ANDROID_BARS_HEIGHT = 100;

/** The size that the app draws in: a portrait column, `APP_MAX_WIDTH` wide at most. */
export const useDimensions = () => {
  const window = useWindowDimensions();
  if (Platform.OS !== 'android')
    return { width: Math.min(window.width, APP_MAX_WIDTH), height: window.height };

  const screen = Dimensions.get('screen');
  const windowHeight = Math.max(window.width, window.height);
  const screenHeight = Math.max(screen.width, screen.height);
  return {
    width: Math.min(window.width, window.height, screen.width, screen.height, APP_MAX_WIDTH),
    height:
      Math.abs(windowHeight - screenHeight) < ANDROID_BARS_HEIGHT
        ? windowHeight
        : Math.max(windowHeight, screenHeight),
  };
};
