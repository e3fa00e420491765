import { Platform, type ViewInstance } from 'react-native';

export type PictureFormat = 'jpg' | 'png';

/** A picture of what a view shows: the address of its file, in the browser one that holds the picture itself. */
export const capture = async (view: ViewInstance, format: PictureFormat): Promise<string> => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, {
    format,
    result: Platform.OS === 'web' ? 'data-uri' : 'tmpfile',
  });
};
