/*
 * Joins the texts of the single domains into one table for pushes and one for the alarm list, and
 * puts details into their slots. The event types are derived from the tables, so an event exists
 * as soon as a domain has texts for it.
 */
import type { Language } from '../domains/caller.ts';
import * as calendar from './messages/calendar.ts';
import * as comments from './messages/comments.ts';
import * as connecting from './messages/connecting.ts';
import * as couples from './messages/couples.ts';
import * as diary from './messages/diary.ts';
import * as gifts from './messages/gifts.ts';
import * as kinlog from './messages/kinlog.ts';
import * as memos from './messages/memos.ts';
import * as objets from './messages/objets.ts';
import * as pairloTime from './messages/pairloTime.ts';
import * as petSkins from './messages/petSkins.ts';
import * as pets from './messages/pets.ts';
import * as questions from './messages/questions.ts';
import * as shop from './messages/shop.ts';
import type { Names } from './messages/types.ts';

/**
 * Event names have to differ between the domains: on a clash the later spread silently replaces
 * the earlier text.
 */
export const pushes = {
  ...calendar.pushes,
  ...comments.pushes,
  ...connecting.pushes,
  ...couples.pushes,
  ...diary.pushes,
  ...gifts.pushes,
  ...kinlog.pushes,
  ...memos.pushes,
  ...objets.pushes,
  ...pairloTime.pushes,
  ...pets.pushes,
  ...petSkins.pushes,
  ...questions.pushes,
  ...shop.pushes,
};
export type PushEvent = keyof typeof pushes;

/**
 * Domains without lines of their own still export an empty object to spread here.
 */
export const histories = {
  ...calendar.histories,
  ...comments.histories,
  ...connecting.histories,
  ...couples.histories,
  ...diary.histories,
  ...gifts.histories,
  ...kinlog.histories,
  ...memos.histories,
  ...objets.histories,
  ...pairloTime.histories,
  ...pets.histories,
  ...petSkins.histories,
  ...questions.histories,
  ...shop.histories,
};
export type HistoryEvent = keyof typeof histories;

/** Puts the details in place of their names in braces, which are doubled in the app's texts. */
export const fill = (text: string, details: Record<string, string>) =>
  text.replace(/\{+(\w+)\}+/g, (_, name: string) => details[name] ?? '');

/**
 * Turns an id into a name in the reader's language, by the key of the detail.
 */
const names: Names = { ...objets.names, ...petSkins.names };

/** A line of the alarm list. Older lines hold names in place of ids. */
export const tellHistory = (
  event: HistoryEvent,
  language: Language,
  details: Record<string, string>,
) => {
  // A key without a lookup, or an id that the lookup doesn't know, keeps its value.
  const named = Object.entries(details).map(([key, value]) => [
    key,
    names[key]?.(value, language) ?? value,
  ]);
  // Slots are filled in a single pass, so braces inside a detail are left as they are.
  return fill(histories[event][language], Object.fromEntries(named));
};
