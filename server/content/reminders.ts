import { kinlog as de } from '../../src/locales/de/kinlog.ts';
import { kinlog as en } from '../../src/locales/en/kinlog.ts';
import { kinlog as es } from '../../src/locales/es/kinlog.ts';
import { kinlog as fr } from '../../src/locales/fr/kinlog.ts';
import { kinlog as ja } from '../../src/locales/ja/kinlog.ts';
import { kinlog as ko } from '../../src/locales/ko/kinlog.ts';
import { kinlog as tw } from '../../src/locales/tw/kinlog.ts';
import type { Language } from '../domains/caller.ts';
import { fill } from './messages.ts';

/** Phones plan the same reminders by themselves, from the same lines. */
const texts: Record<Language, typeof en> = { en, es, de, fr, ko, ja, tw };

/** Names one of a morning's events and how many others there are. */
export const reminderTexts = (language: Language, title: string, others: number) => {
  const { kinlog } = texts[language];
  const form = others === 0 ? 'zero' : others === 1 ? 'one' : 'other';
  return {
    title: kinlog.triggerNotificationTitle,
    body: fill(kinlog[`triggerNotificationBody_${form}`], { title, count: `${others}` }),
  };
};
