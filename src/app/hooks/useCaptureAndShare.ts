import { type RefObject, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { outsideApp } from '#/app/lock/outsideApp';
import { capture, type PictureFormat } from '#/platform/capture';
import { type ShareContent, share } from '#/platform/share';

/** `[isCapturing, { captureAndShare }]`: shares a picture of the view, in place of any address in `options`. */
export const useCaptureAndShare = (
  view: RefObject<ViewInstance | null>,
  options: ShareContent,
  format: PictureFormat = 'png',
) => {
  const [isCapturing, setIsCapturing] = useState(false);

  const captureAndShare = async () => {
    if (!view.current) return;
    setIsCapturing(true);
    try {
      const url = await capture(view.current, format);
      await outsideApp(() => share({ ...options, url }));
    } catch {
      // Nothing has been shared, as the user sees.
    }
    setIsCapturing(false);
  };
  return [isCapturing, { captureAndShare }] as const;
};
