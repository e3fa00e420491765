import { outsideApp } from '#/app/lock/outsideApp';
import type { FullScreenAd } from '#/platform/ads';

/** Settles once the ad is gone; rejects when it can't be shown. */
export const showAd = (ad: FullScreenAd) =>
  outsideApp(async () => {
    let unsubscribe = () => {};
    const gone = new Promise<void>((resolve) => {
      unsubscribe = ad.subscribe(({ type }) => {
        if (type === 'closed' || type === 'error') resolve();
      });
    });
    try {
      await ad.show();
      await gone;
    } finally {
      unsubscribe();
    }
  });
