/*
 * Writes, changes and deletes a couple's diary entries, one for each chosen day. Words and days
 * are checked before any row changes, so a refused title leaves the entries as they were. Messages
 * to the partner go out after the rows have changed, because each is built from the entries and
 * pins that the database holds at that moment. Pins are kept in a table of their own, so deletions
 * and changes of day have to look after them too.
 */
import { KINLOG_DAYS_AT_ONCE, KINLOG_TEXT_LIMITS } from '../../src/rules.ts';
import { checkedDay, checkedText, countedDays } from '../frame/input.ts';
import { repeatsSince } from '../frame/keptAnswers.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { callerOf, writingCouple } from './caller.ts';
import { type Diary, entryWith, findEntry, wholeList } from './kinlog.ts';
import { signalEntry, tellOfEntry, tellOfNewEntries } from './kinlogMessages.ts';
import { movePin } from './kinlogPinning.ts';
import { removePin } from './kinlogPins.ts';
import { checkedSealId } from './seals.ts';

type Words = { sealId: string; isWithUs: boolean; title: string };

const checkedWords = ({ sealId, isWithUs, title }: Words) => ({
  sealId: checkedSealId(sealId),
  isWithUs,
  // The couple's gold may have ended since.
  title: checkedText(title.trim(), 'entry', KINLOG_TEXT_LIMITS.gold),
});

const diaryWith = (context: Context, id: string) => {
  const entry = entryWith(context, id);
  if (entry.kind !== 'DIARY') throw new Refusal('This is no diary entry.');
  return entry;
};

const remove = (context: Context, entry: Diary) => {
  // No foreign key ties a pin to its entry, so deleting the row alone would leave the pin behind.
  removePin(context, entry);
  context.database.change`DELETE FROM kinlogs WHERE id = ${entry.id}`;
};

/** The editor has other words by now, and doesn't know that the former ones are here. */
const takeBackFormer = (context: Context) => {
  for (const id of context.formerIds) {
    const entry = findEntry(context, id);
    if (entry?.kind !== 'DIARY') continue;
    remove(context, entry);
    signalEntry(context, 'DELETE_KINLOG_DIARY', entry);
  }
};

export const resolvers = {
  Mutation: {
    createKinlogDiary(_, { input }: Input<Words & { plainDateStrings: string[] }>, context) {
      const { database, now } = context;
      const couple = writingCouple(context);
      const { id: userId } = callerOf(context);
      const { sealId, isWithUs, title } = checkedWords(input);
      const plainDateStrings = countedDays(input.plainDateStrings, 'entry', KINLOG_DAYS_AT_ONCE);
      const days = new Set(plainDateStrings.map((day) => checkedDay(day, 'day')));
      takeBackFormer(context);
      const written: Diary[] = [];
      const entries = [...days].map((day) => {
        // The same words by the same writer for the same day, written recently enough, count as a
        // repeat and are handed back instead of inserted. Three days of which one is a repeat give
        // three entries in the answer but two in written, so the partner hears only of those two.
        const repeated = database.one<Diary>`
          SELECT * FROM kinlogs
          WHERE coupleId = ${couple.id} AND userId = ${userId} AND day = ${day}
            AND sealId = ${sealId} AND isWithUs = ${isWithUs} AND title = ${title}
            AND createdAt > ${repeatsSince(now)}`;
        if (repeated) return repeated;
        const entry = database.one<Diary>`
          INSERT INTO kinlogs
            (kind, coupleId, userId, day, createdAt, updatedAt, title, sealId, isWithUs)
          VALUES
            ('DIARY', ${couple.id}, ${userId}, ${day}, ${now}, ${now}, ${title}, ${sealId}, ${isWithUs})
          RETURNING *` as Diary;
        written.push(entry);
        return entry;
      });
      tellOfNewEntries(context, written);
      return wholeList(entries);
    },

    updateKinlogDiary(
      _,
      { input }: Input<Words & { kinlogId: string; plainDateString: string }>,
      context,
    ) {
      const { database, now } = context;
      const before = diaryWith(context, input.kinlogId);
      const { sealId, isWithUs, title } = checkedWords(input);
      const day = checkedDay(input.plainDateString, 'day');
      // Has to come before the UPDATE: movePin looks for pins on the new day, and once the row had
      // moved, a pinned entry would find itself there and lose its own pin.
      movePin(context, before, day);
      database.change`
        UPDATE kinlogs
        SET day = ${day}, title = ${title}, sealId = ${sealId}, isWithUs = ${isWithUs},
          updatedAt = ${now}
        WHERE id = ${before.id}`;
      const kinlog = entryWith(context, input.kinlogId);
      if (day !== before.day) {
        // The message takes its reminder from the entry's day, so the old day needs one built from
        // before, and the new day one built from kinlog.
        signalEntry(context, 'DELETE_KINLOG_DIARY', before);
        signalEntry(context, 'CREATE_KINLOG_DIARY', kinlog);
      }
      tellOfEntry(context, 'UPDATE_KINLOG_DIARY', kinlog);
      return { kinlog };
    },

    deleteKinlogDiary(_, { input }: Input<{ kinlogId: string }>, context) {
      const entry = diaryWith(context, input.kinlogId);
      remove(context, entry);
      tellOfEntry(context, 'DELETE_KINLOG_DIARY', entry);
      return { kinlog: entry };
    },
  },
} satisfies Resolvers;
