/*
 * Moves a couple's pebbles and rubies, and tells whether its gold still runs. Sums are done in SQL
 * on the stored balance, because the `couple` passed in may be out of date; callers go on with the
 * one returned.
 */
import { refusals } from '../content/refusals.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, reloadCouple } from './caller.ts';

/** What a couple can pay, and what it needn't pay for. Paying and earning answer with the couple as it is then. */

export const hasGold = ({ premiumDeadline }: Couple, at: Date) =>
  premiumDeadline !== null && new Date(premiumDeadline) >= at;

export const spendPebbles = (context: Context, couple: Couple, price: number) => {
  // Check and subtraction are one statement. With 30 pebbles and a price of 50 no row changes and
  // the refusal follows; with exactly 50 the payment passes and leaves 0.
  const isPaid = context.database.change`
    UPDATE couples SET pebble = pebble - ${price} WHERE id = ${couple.id} AND pebble >= ${price}`;
  if (!isPaid) throw new Refusal(refusals.tooFewPebbles[couple.locale], 'SP0001');
  return reloadCouple(context);
};

export const earnPebbles = (context: Context, couple: Couple, pebbles: number) => {
  context.database.change`UPDATE couples SET pebble = pebble + ${pebbles} WHERE id = ${couple.id}`;
  return reloadCouple(context);
};

export const spendRubies = (context: Context, couple: Couple, price: number) => {
  const isPaid = context.database.change`
    UPDATE couples SET ruby = ruby - ${price} WHERE id = ${couple.id} AND ruby >= ${price}`;
  if (!isPaid) throw new Refusal('You have too few rubies.', 'SP0002');
  return reloadCouple(context);
};

export const earnRubies = (context: Context, couple: Couple, rubies: number) => {
  context.database.change`UPDATE couples SET ruby = ruby + ${rubies} WHERE id = ${couple.id}`;
  return reloadCouple(context);
};
