import type { Tables } from '../frame/database.ts';
import { dayPage } from '../frame/dayPage.ts';
import { findRecordId } from '../frame/ids.ts';
import { checkedDay, onlyField } from '../frame/input.ts';
import { cursorAt, type Paging } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Anniversary, anniversariesOf } from './anniversaries.ts';
import { type Couple, coupleOf } from './caller.ts';
import { isPinned } from './kinlogPins.ts';
import { sealWith } from './seals.ts';
import { shownMembers } from './users.ts';

export const tables: Tables = {
  'kinlog-1': `
    CREATE TABLE kinlogs (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      kind TEXT NOT NULL CHECK (kind IN ('DIARY', 'PHOTO')),
      coupleId INTEGER NOT NULL,
      userId INTEGER NOT NULL,
      day TEXT NOT NULL,
      createdAt TEXT NOT NULL,
      updatedAt TEXT NOT NULL,
      title TEXT,
      sealId TEXT,
      isWithUs INTEGER,
      FOREIGN KEY (coupleId, userId) REFERENCES members ON DELETE CASCADE
    ) STRICT;
    CREATE INDEX kinlogsByDay ON kinlogs (coupleId, day)`,
};

type Written = {
  id: number;
  coupleId: number;
  userId: number;
  day: string;
  createdAt: string;
  updatedAt: string;
};
export type Diary = Written & { kind: 'DIARY'; title: string; sealId: string; isWithUs: number };
export type Photo = Written & { kind: 'PHOTO'; path: string };
export type Entry = Diary | Photo | Anniversary;

/** Latest day first, within a day the oldest first. */
export const entriesBetween = (context: Context, couple: Couple, oldest = '', newest = '') => {
  const anniversaries: Entry[] = anniversariesOf(context, couple).filter(
    ({ day }) => day >= oldest && day <= newest,
  );
  const written = context.database.all<Entry>`
    SELECT kinlogs.*, path FROM kinlogs LEFT JOIN kinlogPhotos ON kinlogId = kinlogs.id
    WHERE kinlogs.coupleId = ${couple.id} AND day BETWEEN ${oldest} AND ${newest} ORDER BY kinlogs.id`;
  return [...anniversaries, ...written].sort((one, other) => Number(other.day) - Number(one.day));
};

/** One text for each entry, latest first. */
const daysOf = (context: Context, couple: Couple) => {
  const written = context.database.all<{ day: string }>`
    SELECT day FROM kinlogs WHERE coupleId = ${couple.id}`;
  return [...anniversariesOf(context, couple), ...written]
    .map(({ day }) => day)
    .sort()
    .reverse();
};

export const findEntry = (context: Context, id: string): Entry | undefined => {
  const couple = coupleOf(context);
  const record = findRecordId('KinlogNode', id);
  return (
    anniversariesOf(context, couple).find((anniversary) => anniversary.id === record) ??
    context.database.one<Diary | Photo>`
      SELECT kinlogs.*, path FROM kinlogs LEFT JOIN kinlogPhotos ON kinlogId = kinlogs.id
      WHERE kinlogs.id = ${record} AND kinlogs.coupleId = ${couple.id}`
  );
};

export const entryWith = (context: Context, id: string) => {
  const entry = findEntry(context, id);
  if (!entry) throw new Refusal('There is no such entry in your Kinlog.');
  return entry;
};

const edgesOf = (entries: Entry[]) =>
  entries.map((node) => ({ cursor: cursorAt(Number(node.day)), node }));

export const wholeList = (entries: Entry[]) => ({
  edges: edgesOf(entries),
  pageInfo: { hasPreviousPage: false, hasNextPage: false },
  count: entries.length,
});

const isRepresented = (entry: Entry, _: unknown, context: Context) => isPinned(context, entry);

const subsets = {
  DIARY: 'KinlogDiaryNode',
  PHOTO: 'KinlogPhotoNode',
  ANNIVERSARY: 'KinlogAnniversaryNode',
};

type Asked = {
  todayPlainDateString?: string | null;
  rangePlainDateString?: {
    greaterThanOrEqualTo?: string | null;
    lessThanOrEqualTo?: string | null;
  } | null;
  plainDateString?: string | null;
};

export const resolvers = {
  Query: {
    kinlog: (_, { input }: Input<{ id: string }>, context) => findEntry(context, input.id),

    kinlogs(_, { input, ...paging }: Input<Asked | null> & Paging, context) {
      const couple = coupleOf(context);
      const { todayPlainDateString, rangePlainDateString, plainDateString } = onlyField(
        input ?? {},
      ) as Asked;
      if (todayPlainDateString) {
        const days = daysOf(context, couple);
        const today = checkedDay(todayPlainDateString, 'day');
        const { oldest, newest, pageInfo } = dayPage(days, today, paging);
        const entries = entriesBetween(context, couple, oldest, newest);
        return { edges: edgesOf(entries), pageInfo, count: days.length };
      }
      const {
        greaterThanOrEqualTo: oldest = plainDateString,
        lessThanOrEqualTo: newest = plainDateString,
      } = rangePlainDateString ?? {};
      return wholeList(entriesBetween(context, couple, oldest ?? '0', newest ?? '9'));
    },
  },

  KinlogNode: {
    plainDateString: ({ day }: Entry) => day,
    referenceType: ({ kind }: Entry) => kind,
    isRepresented,
    writer: (entry: Entry, _, context) =>
      'userId' in entry ? shownMembers(context).find(({ id }) => id === entry.userId) : null,
    couple: (_: Entry, _args, context) => coupleOf(context),
    subset: (entry: Entry) => ({ __typename: subsets[entry.kind], ...entry }),
  },

  KinlogDiaryNode: {
    isRepresented,
    seal: ({ sealId }: Diary) => sealWith(sealId),
  },
} satisfies Resolvers;
