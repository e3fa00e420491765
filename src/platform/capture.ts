import { Platform, type ViewInstance } from 'react-native';

/** A picture of what a view shows: the address of its file, in the browser one that holds the picture itself. */
export const capture = async (view: ViewInstance): Promise<string> => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, {
    format: 'png',
    result: Platform.OS === 'web' ? 'data-uri' : 'tmpfile',
  });
};
