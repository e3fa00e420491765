/*
 * Answers a couple with its pet's letters, put together at each request from fixed content and the
 * moment of connection. A letter that is not open yet is listed with its opening time but an empty
 * text.
 */
import { letters } from '../content/letters.ts';
import { fill } from '../content/messages.ts';
import { petNames } from '../content/pets.ts';
import { DAY } from '../frame/clock.ts';
import { connection } from '../frame/paging.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import { type Couple, coupleOf } from './caller.ts';

const frames = ['ONE', 'TWO', 'THREE', 'FOUR'];

const nameOfPet = ({ petName, locale }: Couple) => {
  const { named, unnamed } = petNames[locale];
  return petName ? fill(named, { petName }) : unnamed;
};

/** The pet is shown like a user, but is nobody who could be looked up: it brings its own profile. */
const petAsWriter = (couple: Couple, bornAt: string) => {
  const account = {
    id: 0,
    createdAt: bornAt,
    updatedAt: bornAt,
    provider: 'GOOGLE',
    isMarketingAgreementAllowed: false,
    isNightAgreementAllowed: false,
  };
  // Carries its own __typename because UserNode.subset returns a given profile as it is, without
  // looking for the id 0 among the members.
  const profile = {
    __typename: 'ActiveUserSubset',
    status: 'ACTIVE',
    nickname: nameOfPet(couple),
    birth: bornAt.slice(0, 10).replaceAll('-', ''),
    agreement: account,
    couple,
  };
  return { ...account, profile };
};

export const resolvers = {
  Query: {
    /** Once connected, a couple gets letters from its pet. Nobody can read ahead. */
    timeCapsuleMemos(_, _args, context) {
      const couple = coupleOf(context);
      const { id, connectedAt, locale } = couple;
      if (!connectedAt) return connection([]);
      const writer = petAsWriter(couple, connectedAt);
      return connection(
        letters.map(({ opensAfterDays, text }, index) => {
          // Counts whole days from the very moment of connection, not from midnight: 2 days after
          // 15:00 UTC is 15:00 UTC. The ids below follow the order of the letters, so a letter
          // inserted in between renumbers the later ones.
          const openAt = new Date(Date.parse(connectedAt) + opensAfterDays * DAY);
          return {
            id: `${id}-${index + 1}`,
            text: context.now > openAt ? fill(text[locale], { petName: nameOfPet(couple) }) : '',
            backgroundImage: frames[index % frames.length],
            openAt: openAt.toISOString(),
            writer,
          };
        }),
      );
    },
  },
} satisfies Resolvers;
