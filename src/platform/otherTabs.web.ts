import { appState } from './appState';

/** Tabs at one address are one phone. */
export const otherTabs = {
  /** Another tab may have changed what the phone remembers. A tab that has slept hears of it as it wakes. */
  onMemoryChange(listener: () => void) {
    addEventListener('storage', listener);
    appState.subscribe(listener);
  },
};
