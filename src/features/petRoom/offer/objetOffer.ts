type Input = {
  price: number;
  /** How the piece's theme is sold. */
  eventType?: string;
  isGold: boolean;
  /** The couple's balance. */
  pebble?: number | null;
};

/** What a piece costs this couple, and whether it has enough. Some themes are free with gold. */
export const objetOffer = ({ price, eventType, isGold, pebble }: Input) => {
  const isFree = isGold && eventType === 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD';
  const amount = isFree ? 0 : price;
  return { isFree, amount, isPebblesLacked: pebble == null || pebble < amount };
};
