import { triedSettings } from './settings';
import { showLayer } from './standIn/layers';

export type AdRevenue = { value: number; currency: string; precision: number };
export type AdEvent =
  | { type: 'loaded' | 'opened' | 'earned' | 'closed' }
  | { type: 'error'; error: Error }
  | { type: 'paid'; revenue: AdRevenue };

export type FullScreenAd = {
  readonly isLoaded: boolean;
  load(): void;
  /** Rejects when the ad can't be shown. */
  show(): Promise<void>;
  subscribe(listener: (event: AdEvent) => void): () => void;
};

/** A full-screen ad of one unit; a rewarded one tells `earned` when it was watched to its end. */
export const createAd = (kind: 'interstitial' | 'rewarded', unitId: string): FullScreenAd => {
  const listeners = new Set<(event: AdEvent) => void>();
  const tell = (event: AdEvent) => {
    for (const listener of [...listeners]) listener(event);
  };
  let isLoaded = false;

  return {
    get isLoaded() {
      return isLoaded;
    },

    async load() {
      try {
        const [{ isLoaded: isOnline, ads, emptyAdUnits }] = await Promise.all([
          triedSettings(),
          import('./standIn/AdScreen'),
        ]);
        if (!isOnline || ads === 'fail' || emptyAdUnits.some((name) => unitId.includes(name)))
          throw new Error('No ad to show');
      } catch (error) {
        return tell({ type: 'error', error: error as Error });
      }
      isLoaded = true;
      tell({ type: 'loaded' });
    },

    async show() {
      const [{ ads }, { AdScreen }] = await Promise.all([
        triedSettings(),
        import('./standIn/AdScreen'),
      ]);
      if (!isLoaded || ads === 'failToShow') throw new Error('The ad can’t be shown');
      isLoaded = false;
      showLayer((close) => (
        <AdScreen
          isRewarded={kind === 'rewarded'}
          unitId={unitId}
          onEarned={() => tell({ type: 'earned' })}
          onClose={() => {
            close();
            tell({ type: 'closed' });
          }}
        />
      ));
      tell({ type: 'opened' });
      tell({ type: 'paid', revenue: { value: 0.001, currency: 'USD', precision: 1 } });
    },

    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
};
