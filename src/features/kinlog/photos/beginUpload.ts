let begun = 0;
const arrived = new Map<string, number>();

/**
 * A slow photo may arrive after the one that was picked in its place. Gives the function to ask on arrival: whether none
 * that was picked later is there already.
 */
export const beginUpload = (place: string) => {
  begun += 1;
  const own = begun;
  return () => {
    if ((arrived.get(place) ?? 0) > own) return false;
    arrived.set(place, own);
    return true;
  };
};
