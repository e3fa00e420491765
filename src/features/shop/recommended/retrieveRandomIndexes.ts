/** Draws three different pieces that the couple doesn't own, or none when there are fewer. */
export const retrieveRandomIndexes = (objets: readonly { hasOwned: boolean }[]) => {
  const candidates = [...objets.keys()].filter((index) => !objets[index]?.hasOwned);
  if (candidates.length < 3) return [];
  return [1, 2, 3].flatMap(() =>
    candidates.splice(Math.floor(Math.random() * candidates.length), 1),
  );
};
