import { reminderTexts } from '../content/reminders.ts';
import type { Couple } from './caller.ts';

type Event = { title: string; createdAt: string; isPinned?: boolean };

/**
 * What the partner's phone shows on the morning of a day, as the message field `triggerNotificationData`. Empty when the
 * day has nothing left to remind of.
 */
export const reminderFor = (
  { locale }: Couple,
  date: string,
  events: Event[],
): Record<string, string> => {
  const [first, ...others] = events;
  if (!first) return {};
  const top =
    events.find(({ isPinned }) => isPinned) ??
    others.reduce((latest, event) => (event.createdAt > latest.createdAt ? event : latest), first);
  const reminder = { ...reminderTexts(locale, top.title, others.length), date };
  return { triggerNotificationData: JSON.stringify(reminder) };
};
