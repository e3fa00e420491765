/*
 * Holds the push for a change in the couple's settings.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * Says who made a change but not which one, so the same text fits any setting.
 */
export const pushes = {
  UPDATE_COUPLE: {
    en: { title: 'News about you two', body: '{nickname} has changed your couple settings.' },
    ko: { title: '커플 정보가 바뀌었어요', body: '{nickname}님이 커플 설정을 바꿨어요.' },
    ja: {
      title: 'カップル情報が変わりました',
      body: '{nickname}さんがふたりの設定を変更しました。',
    },
    tw: { title: '你們的資訊更新了', body: '{nickname}改了你們的設定。' },
    es: {
      title: 'Novedades de pareja',
      body: '{nickname} ha cambiado los ajustes de pareja.',
    },
    de: {
      title: 'Neues von euch beiden',
      body: '{nickname} hat eure Paar-Einstellungen geändert.',
    },
    fr: {
      title: 'Du nouveau pour vous deux',
      body: '{nickname} a modifié les réglages du couple.',
    },
  },
} satisfies Pushes;

/**
 * Empty but needed by the spread in messages.ts; such changes leave no line in the alarm list.
 */
export const histories = {} satisfies Histories;
