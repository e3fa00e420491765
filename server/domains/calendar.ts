/*
 * Keeps the schedules of a couple, one row for each day, and lets the partner know of changes. A
 * day is stored as its 00:00 UTC in ISO form, so equal texts mean the same day and the order of
 * texts is the order of time. Changes check their input first, then write, and call tell last,
 * because it reads the day anew to make the reminder. Rows are looked up together with the
 * caller's couple, which keeps the calendars of others out of reach.
 */
import { KINLOG_DAYS_AT_ONCE, KINLOG_TEXT_LIMITS } from '../../src/rules.ts';
import type { Tables } from '../frame/database.ts';
import { findRecordId } from '../frame/ids.ts';
import { checkedText, countedDays } from '../frame/input.ts';
import { repeatsSince } from '../frame/keptAnswers.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, callerOf, coupleOf, writingCouple } from './caller.ts';
import { pushToPartner, signalPartner } from './pushes.ts';
import { reminderFor } from './reminders.ts';
import { checkedSealId, sealWith } from './seals.ts';
import { shownMembers } from './users.ts';

/**
 * A schedule hangs on the member who wrote it and goes when that member's row goes. With
 * AUTOINCREMENT no id is used again, so an old id on a phone can't lead to a newer schedule.
 */
export const tables: Tables = {
  'calendar-1': `
    CREATE TABLE schedules (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      coupleId INTEGER NOT NULL,
      userId INTEGER NOT NULL,
      startAt TEXT NOT NULL,
      timezone TEXT NOT NULL,
      title TEXT NOT NULL,
      sealId TEXT,
      isRepresented INTEGER NOT NULL DEFAULT 0,
      createdAt TEXT NOT NULL,
      updatedAt TEXT NOT NULL,
      FOREIGN KEY (coupleId, userId) REFERENCES members ON DELETE CASCADE
    ) STRICT;
    CREATE INDEX schedulesByDay ON schedules (coupleId, startAt)`,
};

type Schedule = {
  id: number;
  userId: number;
  startAt: string;
  title: string;
  sealId: string | null;
  isRepresented: number;
  createdAt: string;
};

/**
 * A schedule of another couple is not found, just like a deleted one.
 */
const findSchedule = (context: Context, id: string) =>
  context.database.one<Schedule>`
    SELECT * FROM schedules
    WHERE id = ${findRecordId('CalendarNode', id)} AND coupleId = ${coupleOf(context).id}`;

const scheduleWith = (context: Context, id: string) => {
  const schedule = findSchedule(context, id);
  if (!schedule) throw new Refusal('There is no such schedule in your calendar.');
  return schedule;
};

/**
 * BETWEEN includes both ends, so the same moment given twice finds the schedules of that one day.
 */
const schedulesBetween = ({ database }: Context, { id }: Couple, first: string, last: string) =>
  database.all<Schedule>`
    SELECT * FROM schedules
    WHERE coupleId = ${id} AND startAt BETWEEN ${first} AND ${last} ORDER BY startAt, id`;

const checkedMoment = (text: string) => {
  const moment = new Date(text);
  // An unreadable text gives an invalid Date without an error, and toISOString would then throw
  // something other than a refusal.
  if (Number.isNaN(moment.getTime())) throw new Refusal('This is no moment.');
  return moment.toISOString();
};

/** 00:00 UTC of the date that it is in this zone. */
const dateIn = (timeZone: string, moment: string) => {
  // 2024-05-01T16:00Z is already 01:00 of the next day in Asia/Seoul, so it becomes
  // 2024-05-02T00:00:00.000Z. An unknown zone makes toLocaleDateString throw, and it ends in the
  // same refusal as a bad moment.
  try {
    // Swedish dates are written as in ISO 8601.
    const date = new Date(checkedMoment(moment)).toLocaleDateString('sv', { timeZone });
    // A date without a time is read as UTC, whatever zone the server runs in.
    return new Date(date).toISOString();
  } catch {
    throw new Refusal('This is no moment in a known time zone.');
  }
};

/**
 * Spaces around the title are cut first, so they don't count towards the limit.
 */
const checkedTitle = (title: string) =>
  checkedText(title.trim(), 'schedule', KINLOG_TEXT_LIMITS.basic);

/** The editor may have found no seal. */
const checkedSeal = (id: string) => (id ? checkedSealId(id) : null);

type CalendarEvent = 'CREATE_CALENDAR' | 'UPDATE_CALENDAR' | 'DELETE_CALENDAR';

/** The partner's screens and the day's reminder follow, with a line that tells why or without. */
const tell = (
  context: Context,
  event: CalendarEvent,
  { title, startAt }: Schedule,
  { isSilent = false } = {},
) => {
  const couple = coupleOf(context);
  // Read after the change: a deleted schedule is no longer among them, and a new or changed one is
  // there as it is now.
  const left = schedulesBetween(context, couple, startAt, startAt).map((schedule) => ({
    ...schedule,
    isPinned: Boolean(schedule.isRepresented),
  }));
  const data = {
    extra: JSON.stringify({ title, startAt }),
    ...reminderFor(couple, startAt, left),
  };
  // Both ways carry the same data, so the partner's phone can follow a silent change as well.
  if (isSilent) signalPartner(context, couple, event, data);
  else pushToPartner(context, couple, event, data, { schedule: title });
};

const remove = ({ database }: Context, { id }: Schedule) =>
  database.change`DELETE FROM schedules WHERE id = ${id}`;

/** The editor has other words by now, and doesn't know that the former ones are here. */
const takeBackFormer = (context: Context) => {
  for (const id of context.formerIds) {
    const schedule = findSchedule(context, id);
    // A former schedule may never have been stored, or may be gone by now.
    if (!schedule) continue;
    remove(context, schedule);
    // Silent, because the schedule that replaces it is announced right after.
    tell(context, 'DELETE_CALENDAR', schedule, { isSilent: true });
  }
};

type Range = { greaterThanOrEqualTo?: string | null; lessThanOrEqualTo?: string | null };
type New = { sealId: string; startAts: string[]; timezone: string; title: string };
type Change = {
  id: string;
  title?: string | null;
  sealId?: string | null;
  isFirstOrder?: boolean | null;
};

export const resolvers = {
  Query: {
    calendar: (_, { id }: { id: string }, context) => findSchedule(context, id),

    calendars(_, { input, first }: Input<{ startAt: Range }> & { first?: number | null }, context) {
      const { greaterThanOrEqualTo, lessThanOrEqualTo } = input.startAt;
      // As texts, 2024-05-01 comes after 0 and before 9999, so a missing bound leaves its side
      // open.
      const schedules = schedulesBetween(
        context,
        coupleOf(context),
        greaterThanOrEqualTo ? checkedMoment(greaterThanOrEqualTo) : '0',
        lessThanOrEqualTo ? checkedMoment(lessThanOrEqualTo) : '9999',
      );
      // Without a number, or with 0, all are shown. The count is of the whole range: of 5
      // schedules with first at 2, two are shown and the count is 5.
      const shown = schedules.slice(0, first || schedules.length);
      return { ...connection(shown), count: schedules.length };
    },
  },

  Mutation: {
    createCalendars(_, { input }: Input<New>, context) {
      const { database, now } = context;
      const { timezone } = input;
      const couple = writingCouple(context);
      const { id: userId } = callerOf(context);
      const title = checkedTitle(input.title);
      const sealId = checkedSeal(input.sealId);
      const startAts = countedDays(input.startAts, 'schedule', KINLOG_DAYS_AT_ONCE);
      // Two moments on one day, such as 08:00 and 20:00, make one schedule.
      const days = new Set(startAts.map((startAt) => dateIn(timezone, startAt)));
      // Comes after all the checks, so a refused input takes nothing back, and before the search
      // for repeats, which must not find a former schedule.
      takeBackFormer(context);
      const written: Schedule[] = [];
      const schedules = [...days].map((startAt) => {
        // The same schedule from the same user a short while ago is taken for a request sent
        // again, and is answered instead of being written twice. The seal is compared with IS
        // because it may be null, which = never matches.
        const repeated = database.one<Schedule>`
          SELECT * FROM schedules
          WHERE coupleId = ${couple.id} AND userId = ${userId} AND startAt = ${startAt}
            AND title = ${title} AND sealId IS ${sealId}
            AND createdAt > ${repeatsSince(now)}`;
        if (repeated) return repeated;
        const schedule = database.one<Schedule>`
          INSERT INTO schedules
            (coupleId, userId, startAt, timezone, title, sealId, createdAt, updatedAt)
          VALUES
            (${couple.id}, ${userId}, ${startAt}, ${timezone}, ${title}, ${sealId}, ${now}, ${now})
          RETURNING *` as Schedule;
        // Repeated schedules are left out here, so the partner isn't told of them again.
        written.push(schedule);
        return schedule;
      });
      // Starts when all days are written. Of three new days, the first comes with a line and the
      // other two silently.
      for (const schedule of written) {
        tell(context, 'CREATE_CALENDAR', schedule, { isSilent: schedule !== written[0] });
      }
      return { ...connection(schedules), count: schedules.length };
    },

    updateCalendar(_, { input }: Input<Change>, context) {
      const { id, ...before } = scheduleWith(context, input.id);
      // Null and a missing field both keep what is there.
      const title = input.title == null ? before.title : checkedTitle(input.title);
      // An empty id is not null: it goes through checkedSeal and takes the seal away.
      const sealId = input.sealId == null ? before.sealId : checkedSeal(input.sealId);
      const isRepresented = input.isFirstOrder ?? before.isRepresented;
      // A day has one pin. The partner may have set another since this phone last heard of it.
      if (input.isFirstOrder) {
        // Clears the whole day, this schedule included, so it has to run before the update that
        // sets the new pin.
        context.database.change`
          UPDATE schedules SET isRepresented = 0
          WHERE coupleId = ${coupleOf(context).id} AND startAt = ${before.startAt}`;
      }
      context.database.change`
        UPDATE schedules
        SET title = ${title}, sealId = ${sealId}, isRepresented = ${isRepresented},
          updatedAt = ${context.now}
        WHERE id = ${id}`;
      // Read again, so the partner and the answer get the new title and pin.
      const schedule = scheduleWith(context, input.id);
      // One pin mostly gives way to another, which says it all.
      tell(context, 'UPDATE_CALENDAR', schedule, { isSilent: input.isFirstOrder === false });
      return schedule;
    },

    deleteCalendar(_, { id }: { id: string }, context) {
      // Read before it is removed, since both the push and the answer need it.
      const schedule = scheduleWith(context, id);
      remove(context, schedule);
      tell(context, 'DELETE_CALENDAR', schedule);
      return schedule;
    },

    // Stores nothing: the partner only gets the title and the day.
    forkCalendar(_, { input }: Input<{ id: string }>, context) {
      const couple = writingCouple(context);
      const { title, startAt } = scheduleWith(context, input.id);
      const extra = JSON.stringify({ title, startAt });
      pushToPartner(context, couple, 'FORK_CALENDAR', { extra }, { schedule: title });
      return true;
    },
  },

  CalendarNode: {
    user: ({ userId }: Schedule, _, context) =>
      shownMembers(context).find(({ id }) => id === userId),
    seal: ({ sealId }: Schedule) => sealId && sealWith(sealId),
  },
} satisfies Resolvers;
