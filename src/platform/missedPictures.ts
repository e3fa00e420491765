import { onConnectionReturn } from './connection';

const missed = new WeakSet<EventTarget>();

/** Browsers put a mark where they couldn't fetch a picture, and leave it there. Phones have all pictures. */
const mend = ({ target }: Event) => {
  // Once only: a picture that is still missing then doesn't exist.
  if (!(target instanceof HTMLImageElement) || missed.has(target)) return;
  missed.add(target);
  target.style.visibility = 'hidden';
  const show = () => {
    missed.delete(target);
    target.style.visibility = '';
  };
  target.addEventListener('load', show, { once: true });
  onConnectionReturn(() => target.setAttribute('src', target.src));
};

// Pictures tell of a failure only on the way down to them.
globalThis.document?.addEventListener('error', mend, true);
