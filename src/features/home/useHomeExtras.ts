import { type ComponentType, useEffect, useState } from 'react';
import type { HomeExtrasProps } from './extras/HomeExtras';

const AFTER_MS = 1_000;

/** A component that is fetched once the page stands. Without it, too, the page does its work. */
export const useHomeExtras = () => {
  const [Extras, setExtras] = useState<ComponentType<HomeExtrasProps>>();
  useEffect(() => {
    const timer = setTimeout(async () => {
      const loaded = await import('./extras/HomeExtras').catch(() => undefined);
      if (loaded) setExtras(() => loaded.HomeExtras);
    }, AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return Extras;
};
