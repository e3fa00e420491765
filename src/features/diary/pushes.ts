import type { Pushes } from '#/app/notifications/pushRow';

export const pushes = {
  DRAW_DIARY: {
    isHistory: true,
    fetch: async () => {
      const { coupleDiaryListQuery } = await import('#/operations/coupleDiary/CoupleDiary');
      return [{ query: coupleDiaryListQuery }];
    },
  },
} satisfies Pushes;
