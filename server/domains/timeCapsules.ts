import { letters } from '../content/letters.ts';
import { DAY } from '../frame/clock.ts';
import { connection } from '../frame/paging.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import { coupleOf } from './caller.ts';

const frames = ['ONE', 'TWO', 'THREE', 'FOUR'];

export const resolvers = {
  Query: {
    /** Once connected, a couple gets letters from its pet. Nobody can read ahead. */
    timeCapsuleMemos(_, _args, context) {
      const { id, connectedAt, locale } = coupleOf(context);
      if (!connectedAt) return connection([]);
      // The pet signs its letters. It is nobody who could be looked up.
      const writer = { id: 0, createdAt: connectedAt, updatedAt: connectedAt, provider: 'GOOGLE' };
      return connection(
        letters.map(({ opensAfterDays, text }, index) => {
          const openAt = new Date(Date.parse(connectedAt) + opensAfterDays * DAY);
          return {
            id: `${id}-${index + 1}`,
            text: context.now > openAt ? text[locale] : '',
            backgroundImage: frames[index % frames.length],
            openAt: openAt.toISOString(),
            writer,
          };
        }),
      );
    },
  },
} satisfies Resolvers;
