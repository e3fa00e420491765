import { create } from 'zustand';

export type Banner = { id: string; title?: string; body?: string; onPress?: () => void };

export const useBanner = create<{ shown?: Banner }>(() => ({}));

const DURATION = 5000;
let timer: ReturnType<typeof setTimeout> | undefined;

export const hideBanner = () => {
  clearTimeout(timer);
  useBanner.setState({ shown: undefined });
};

const hideLater = () => {
  clearTimeout(timer);
  // Nobody reads it while the app is in the background.
  timer = setTimeout(() => {
    if (globalThis.document?.hidden) hideLater();
    else hideBanner();
  }, DURATION);
};

/** A notification at the top of the phone. */
export const showBanner = (banner: Banner) => {
  useBanner.setState({ shown: banner });
  hideLater();
};
