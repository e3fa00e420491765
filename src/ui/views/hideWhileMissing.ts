import type { ComponentProps } from 'react';

/** For a web page's own pictures: an empty place is better than the browser's sign for a missing one. */
export const hideWhileMissing = (onLoad?: () => void): ComponentProps<'img'> => ({
  onLoad({ currentTarget }) {
    currentTarget.style.visibility = '';
    onLoad?.();
  },
  onError({ currentTarget }) {
    currentTarget.style.visibility = 'hidden';
  },
});
