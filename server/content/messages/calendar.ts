/*
 * Holds the pushes that tell one partner what the other did to the shared calendar: planned,
 * changed, deleted or nudged. The title names the one who acted, and the body is nothing but the
 * schedule's title, so it appears as it was typed, in whatever language that was. `satisfies`
 * checks the shape but keeps the exact keys, from which messages.ts derives its event names; an
 * annotation with a wider type could lose them. A new event therefore needs only an entry here,
 * with the languages complete.
 */
import type { Histories, Pushes } from './types.ts';

/** `{schedule}` is its title. */
export const pushes = {
  CREATE_CALENDAR: {
    en: { title: '{nickname} has planned something', body: '{schedule}' },
    ko: { title: '{nickname}님이 새로운 일정을 적었어요', body: '{schedule}' },
    ja: { title: '{nickname}さんが予定を入れました', body: '{schedule}' },
    tw: { title: '{nickname}安排了新的行程', body: '{schedule}' },
    es: { title: '{nickname} ha planeado algo', body: '{schedule}' },
    de: { title: '{nickname} hat etwas geplant', body: '{schedule}' },
    fr: { title: '{nickname} a prévu quelque chose', body: '{schedule}' },
  },
  UPDATE_CALENDAR: {
    en: { title: '{nickname} has changed your plans', body: '{schedule}' },
    ko: { title: '{nickname}님이 일정을 바꿨어요', body: '{schedule}' },
    ja: { title: '{nickname}さんが予定を変えました', body: '{schedule}' },
    tw: { title: '{nickname}修改了行程', body: '{schedule}' },
    es: { title: '{nickname} ha cambiado vuestros planes', body: '{schedule}' },
    de: { title: '{nickname} hat eure Pläne geändert', body: '{schedule}' },
    fr: { title: '{nickname} a modifié vos projets', body: '{schedule}' },
  },
  DELETE_CALENDAR: {
    en: { title: '{nickname} has cancelled a plan', body: '{schedule}' },
    ko: { title: '{nickname}님이 일정을 지웠어요', body: '{schedule}' },
    ja: { title: '{nickname}さんが予定を消しました', body: '{schedule}' },
    tw: { title: '{nickname}刪除了行程', body: '{schedule}' },
    es: { title: '{nickname} ha borrado un plan', body: '{schedule}' },
    de: { title: '{nickname} hat einen Termin gelöscht', body: '{schedule}' },
    fr: { title: '{nickname} a supprimé un projet', body: '{schedule}' },
  },
  FORK_CALENDAR: {
    en: { title: '{nickname} nudges you: don’t forget!', body: '{schedule}' },
    ko: { title: '{nickname}님이 콕 찔렀어요. 잊지 마세요!', body: '{schedule}' },
    ja: { title: '{nickname}さんがつんつん。忘れないでね！', body: '{schedule}' },
    tw: { title: '{nickname}戳了你一下：別忘了！', body: '{schedule}' },
    es: { title: '{nickname} te da un toque: ¡no lo olvides!', body: '{schedule}' },
    de: { title: '{nickname} stupst dich an: nicht vergessen!', body: '{schedule}' },
    fr: { title: '{nickname} te fait signe : n’oublie pas !', body: '{schedule}' },
  },
} satisfies Pushes;

/**
 * The calendar writes no lines into the alarm list. The empty object has to stay, because
 * messages.ts spreads the `histories` of this module like those of the others.
 */
export const histories = {} satisfies Histories;
