/** A day's pinned schedule leads; the others keep their order. */
export const putPinnedFirst = <Item extends { isRepresented: boolean }>(
  schedules: readonly Item[],
): readonly Item[] => {
  const pinned = schedules.find(({ isRepresented }) => isRepresented);
  return pinned ? [pinned, ...schedules.filter((schedule) => schedule !== pinned)] : schedules;
};
