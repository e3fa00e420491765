/** Where the pager opens: on the question asked for, else on the newest. */
export const getStartIndex = (
  startId: string | undefined,
  questions: readonly { readonly id: string }[],
) => Math.max(0, startId ? questions.findIndex(({ id }) => id === startId) : 0);
