/*
 * Keeps the daily question time of a couple in two columns: `pairloTime`, the minutes after
 * midnight UTC, and `nextPairloTimeAt`, the moment it next comes round. The first choice is free
 * and a later change costs a ticket; both pass through `checkedSlot` and `setPairloTime`. `keepUp`
 * finds the couples that are due by the second column, moves it on and sends the pushes.
 */
import { nextTimeOfDay } from '../frame/clock.ts';
import { recordId } from '../frame/ids.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf, membersOf } from './caller.ts';
import { recordHistory } from './histories.ts';
import { spendTicket } from './items.ts';
import { pushTo, pushToPartner } from './pushes.ts';
import { answerStatusFor, latestQuestion } from './questions.ts';

/**
 * Must divide 60 evenly, as an hour is split into 60 / 10 = 6 slots and minutes are checked within
 * their hour.
 */
const SLOT_MINUTES = 10;

/** A few slots are taken by the crowd. */
const isSoldOut = (slot: number) => (slot / SLOT_MINUTES) % 11 === 3;

/** A time of day as the app sees it; its id are the minutes after midnight, UTC. */
const slotAt = (slot: number, { isTicketUsed = false } = {}) => ({
  id: slot,
  hour: Math.floor(slot / 60),
  minute: slot % 60,
  isSettable: isTicketUsed || !isSoldOut(slot),
});

/**
 * Gives a multiple of 10 from 0 to 1430: 9:20 becomes 560, while 9:25 and 24:00 are refused. NaN
 * fails the comparisons and is refused too.
 */
const checkedSlot = (hour: number, minute: number) => {
  const isSlot = hour >= 0 && hour < 24 && minute >= 0 && minute < 60 && !(minute % SLOT_MINUTES);
  if (!isSlot) throw new Refusal('No questions arrive at this time.');
  return hour * 60 + minute;
};

/**
 * Both columns change together, because `keepUp` looks only at `nextPairloTimeAt`. The `couple`
 * object passed in keeps its old values.
 */
const setPairloTime = ({ database, now }: Context, couple: Couple, slot: number) => {
  database.change`
    UPDATE couples SET pairloTime = ${slot}, nextPairloTimeAt = ${nextTimeOfDay(slot, now)}
    WHERE id = ${couple.id}`;
};

/** Tells every couple whose question time has come since the last call. */
export const keepUp = (context: Context) => {
  const { database, now } = context;
  const due = database.all<Couple>`SELECT * FROM couples WHERE nextPairloTimeAt <= ${now}`;
  for (const couple of due) {
    // Moved on before the members are checked; otherwise a couple with one member gone would be
    // found due on every call. Counting from `now` means that several missed days bring one push,
    // not one for each day.
    database.change`
      UPDATE couples SET nextPairloTimeAt = ${nextTimeOfDay(couple.pairloTime ?? 0, now)}
      WHERE id = ${couple.id}`;
    const members = membersOf(context, couple);
    if (members.length < 2 || members.some(({ leftAt }) => leftAt)) continue;
    const question = latestQuestion(context, couple);
    for (const member of members) {
      const qnaAnswerStatus = answerStatusFor(context, question, member.id);
      pushTo(context, couple, member, 'PAIRLO_TIME', { qnaAnswerStatus });
    }
  }
};

export const resolvers = {
  Query: {
    // Hour 9 gives the ids 540 to 590. With a ticket, sold out slots are offered as settable.
    pairloTimes(_, { input }: Input<{ hour: number; usedItem: boolean }>) {
      const start = checkedSlot(input.hour, 0);
      return Array.from({ length: 60 / SLOT_MINUTES }, (_, index) =>
        slotAt(start + index * SLOT_MINUTES, { isTicketUsed: input.usedItem }),
      );
    },
  },

  Mutation: {
    initPairloTime(_, { input }: Input<{ hour: number; minute: number }>, context) {
      const couple = coupleOf(context);
      const slot = checkedSlot(input.hour, input.minute);
      // A phone that lost the confirmation sends the same time once more.
      if (couple.pairloTime === slot) return slotAt(slot);
      // Compared with null because 0 is a valid time, midnight.
      if (couple.pairloTime !== null) throw new Refusal('Your question time has been set already.');
      // Slots 30, 140 and 250 are sold out, for instance: 140 / 10 = 14, and 14 % 11 = 3. Only
      // this free choice is refused them; a ticket may take them.
      if (isSoldOut(slot)) throw new Refusal('This time is sold out.');
      setPairloTime(context, couple, slot);
      recordHistory(context, couple, 'InitPairloTimeSubset');
      pushToPartner(context, couple, 'INIT_PAIRLO_TIME');
      return slotAt(slot);
    },

    usePairloTimeTicketItem(_, { input }: Input<{ id: string; pairloTimeId: string }>, context) {
      const couple = coupleOf(context);
      const minutes = Number(recordId('PairloTimeNode', input.pairloTimeId));
      // Splitting the id lets `checkedSlot` test it like typed input: 565 becomes 9:25 and is
      // refused.
      const slot = checkedSlot(Math.floor(minutes / 60), minutes % 60);
      if (couple.pairloTime === null) throw new Refusal('The first question time is free.');
      if (couple.pairloTime === slot) throw new Refusal('This is your question time already.');
      // Spent only after the refusals above, so that no ticket goes on a time that cannot change.
      const item = spendTicket(context, couple, input.id, 'PAIRLO_TIME_TICKET');
      setPairloTime(context, couple, slot);
      recordHistory(context, couple, 'UsePairloTimeTicketItemSubset');
      pushToPartner(context, couple, 'USE_PAIRLO_TIME_TICKET_ITEM');
      return { item };
    },
  },

  CoupleNode: {
    pairloTime: ({ pairloTime }: Couple) => (pairloTime === null ? null : slotAt(pairloTime)),
  },

  CoupleStatusPayload: {
    canSetPairloTime: ({ pairloTime }: Couple) => pairloTime === null,
  },
} satisfies Resolvers;
