import { useEffect, useState } from 'react';
import { createAd } from '#/platform/ads';

/** One full-screen ad, fetched as soon as it is wanted. */
export const useInterstitial = (adId: string, isWanted: boolean) => {
  const [ad] = useState(() => createAd('interstitial', adId));
  useEffect(() => {
    if (isWanted) ad.load();
  }, [ad, isWanted]);
  return ad;
};
