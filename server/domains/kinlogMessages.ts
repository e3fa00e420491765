import { photoTexts } from '../content/kinlog.ts';
import { startOfDay } from '../frame/days.ts';
import { globalId } from '../frame/ids.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf } from './caller.ts';
import { type Entry, entriesBetween } from './kinlog.ts';
import { isPinned } from './kinlogPins.ts';
import { pushToPartner, signalPartner } from './pushes.ts';
import { reminderFor } from './reminders.ts';

type KinlogEvent = 'CREATE_KINLOG_DIARY' | 'UPDATE_KINLOG_DIARY' | 'DELETE_KINLOG_DIARY';

const titleOf = (entry: Entry, { locale }: Couple) =>
  entry.kind === 'PHOTO' ? photoTexts[locale] : entry.title;

/** The phone knows no null here: what an entry lacks is an empty text. */
const extraOf = (context: Context, couple: Couple, entry: Entry) => ({
  id: globalId('KinlogNode', entry.id),
  objectId: `${entry.id}`,
  createdAt: entry.createdAt,
  updatedAt: entry.updatedAt,
  startAt: startOfDay(entry.day).toISOString(),
  isRepresented: isPinned(context, entry),
  isWithUs: entry.kind === 'DIARY' && Boolean(entry.isWithUs),
  coupleObjectId: `${couple.id}`,
  writerObjectId: 'userId' in entry ? `${entry.userId}` : '',
  sealObjectId: entry.kind === 'DIARY' ? entry.sealId : '',
  title: titleOf(entry, couple),
});

const messageOf = (context: Context, couple: Couple, entry: Entry) => {
  // The morning reminds of words only.
  const events = entriesBetween(context, couple, entry.day, entry.day).filter(
    (one) => one.kind !== 'PHOTO',
  );
  return {
    extra: JSON.stringify(extraOf(context, couple, entry)),
    ...reminderFor(couple, startOfDay(entry.day).toISOString(), events),
  };
};

/** The partner's lists and reminders follow, and a line tells them why. */
export const tellOfEntry = (context: Context, event: KinlogEvent, entry: Entry) => {
  const couple = coupleOf(context);
  const details = { entry: titleOf(entry, couple) };
  pushToPartner(context, couple, event, messageOf(context, couple, entry), details);
};

/** They follow without a word. */
export const signalEntry = (context: Context, event: KinlogEvent, entry: Entry) => {
  const couple = coupleOf(context);
  signalPartner(context, couple, event, messageOf(context, couple, entry));
};

/** Of entries that were made at once, the first one has words. */
export const tellOfNewEntries = (context: Context, [first, ...others]: Entry[]) => {
  if (first) tellOfEntry(context, 'CREATE_KINLOG_DIARY', first);
  for (const entry of others) signalEntry(context, 'CREATE_KINLOG_DIARY', entry);
};
