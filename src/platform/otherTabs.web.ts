import { appState } from './appState';

const changes = new BroadcastChannel('changes');

/** Tabs at one address are one phone. */
export const otherTabs = {
  /** Another tab may have changed what the phone remembers. A tab that has slept hears of it as it wakes. */
  onMemoryChange(listener: () => void) {
    addEventListener('storage', listener);
    appState.subscribe(listener);
  },

  /** This tab has had the server change something. */
  tellOfChange: () => changes.postMessage(undefined),

  /** Another tab has had the server change something. Who is out of sight hears of it when looked at. */
  onChange(listener: () => void) {
    let isBehind = false;
    const follow = () => {
      if (!isBehind || appState.current !== 'active') return;
      isBehind = false;
      listener();
    };
    appState.subscribe(follow);
    changes.addEventListener('message', () => {
      isBehind = true;
      follow();
    });
  },
};
