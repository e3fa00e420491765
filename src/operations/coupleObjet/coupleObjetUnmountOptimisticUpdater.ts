import { coupleObjetUnmountUpdater } from './coupleObjetUnmountUpdater';

/** Shows a position empty before the server has emptied it. */
export const coupleObjetUnmountOptimisticUpdater = coupleObjetUnmountUpdater;
