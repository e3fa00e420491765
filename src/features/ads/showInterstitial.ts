import type { FullScreenAd } from '../../platform/ads';
import { setStatusBarHidden } from './setStatusBarHidden';

/** Settles once the ad is gone: closed by the user, or never shown. */
export const showInterstitial = (ad: FullScreenAd) =>
  new Promise<void>((resolve) => {
    const end = () => {
      unsubscribe();
      setStatusBarHidden(false);
      resolve();
    };
    const unsubscribe = ad.subscribe(({ type }) => {
      if (type === 'closed' || type === 'error') end();
    });
    setStatusBarHidden(true);
    ad.show().catch(end);
  });
