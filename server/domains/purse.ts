import { refusals } from '../content/refusals.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Context } from '../frame/world.ts';
import type { Couple } from './caller.ts';

/** What a couple can pay, and what it needn't pay for. */

export const hasGold = ({ premiumDeadline }: Couple, at: Date) =>
  premiumDeadline !== null && new Date(premiumDeadline) >= at;

export const spendPebbles = ({ database }: Context, couple: Couple, price: number) => {
  const isPaid = database.change`
    UPDATE couples SET pebble = pebble - ${price} WHERE id = ${couple.id} AND pebble >= ${price}`;
  if (!isPaid) throw new Refusal(refusals.tooFewPebbles[couple.locale], 'SP0001');
};

export const earnPebbles = ({ database }: Context, couple: Couple, pebbles: number) => {
  database.change`UPDATE couples SET pebble = pebble + ${pebbles} WHERE id = ${couple.id}`;
};

export const spendRubies = ({ database }: Context, couple: Couple, price: number) => {
  const isPaid = database.change`
    UPDATE couples SET ruby = ruby - ${price} WHERE id = ${couple.id} AND ruby >= ${price}`;
  if (!isPaid) throw new Refusal('You have too few rubies.', 'SP0002');
};

export const earnRubies = ({ database }: Context, couple: Couple, rubies: number) => {
  database.change`UPDATE couples SET ruby = ruby + ${rubies} WHERE id = ${couple.id}`;
};
