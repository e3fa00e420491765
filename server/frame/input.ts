import { hasVisibleLetter } from '../../src/utils/hasVisibleLetter.ts';
import { startOfDay } from './days.ts';
import { Refusal } from './refusal.ts';

const graphemes = new Intl.Segmenter();

/** What a letter may have in marks, and what a whole text may: nothing grows without end. */
const CHARACTERS_EACH = 20;
const CHARACTERS = 30_000;

/** Letters as a reader counts them. */
const isWithin = (text: string, limit: number) =>
  text.length <= Math.min(limit * CHARACTERS_EACH, CHARACTERS) &&
  [...graphemes.segment(text)].length <= limit;

/** For texts that have no limit of their own. */
const LONGEST = 10_000;

export const checkedText = (text: string, name: string, limit = LONGEST) => {
  if (!hasVisibleLetter(text) || !isWithin(text, limit)) {
    throw new Refusal(`The ${name} needs 1 to ${limit} letters.`);
  }
  return text.toWellFormed();
};

export const checkedDay = (day: string, name: string) => {
  if (Number.isNaN(startOfDay(day).getTime())) {
    throw new Refusal(`The ${name} is no day of the form yyyyMMdd.`);
  }
  return day;
};

/** Days to write something for. Each one takes its time, so they are counted before anybody looks at them. */
export const countedDays = (days: string[], name: string, limit: number) => {
  if (!days.length || days.length > limit) {
    throw new Refusal(`The ${name} needs 1 to ${limit} days.`);
  }
  return days;
};

/** The one field that is given, of an input that takes exactly one. */
export const onlyField = <Fields extends object>(input: Fields) => {
  const given = Object.entries(input).filter(([, value]) => value != null);
  if (given.length !== 1) throw new Refusal('Exactly one field has to be given.');
  return input;
};
