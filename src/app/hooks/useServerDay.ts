import { useClock } from './useClock';

/** Changes when the server's day does, which brings new pebbles, meals and ads: at midnight UTC. */
export const useServerDay = () => useClock(() => new Date().getUTCDate());
