/*
 * Tells that a page of the diary was opened, as a push and as a line of the alarm list.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * The title carries the diary's name, so the one who opened the page is named in the body. Nubbit
 * is written out, not a slot.
 */
export const pushes = {
  DRAW_DIARY: {
    en: { title: 'Nubbit’s diary', body: '{nickname} has opened a page. Come and read it!' },
    ko: { title: '너빗의 일기', body: '{nickname}님이 한 페이지를 펼쳤어요. 읽으러 오세요!' },
    ja: { title: 'ナビットの日記', body: '{nickname}さんが1ページ開きました。読みに来てね！' },
    tw: { title: '納比日記', body: '{nickname}翻開了一頁，快來讀讀看！' },
    es: { title: 'Diario de Nubbit', body: '{nickname} ha abierto una página. ¡Ven a leerla!' },
    de: { title: 'Nubbits Tagebuch', body: '{nickname} hat eine Seite aufgeschlagen. Lies mit!' },
    fr: { title: 'Journal de Nubbit', body: '{nickname} a ouvert une page. Viens la lire !' },
  },
} satisfies Pushes;

/**
 * Stands alone without a title, so it names both the person and the diary.
 */
export const histories = {
  DrawDiaryHistorySubset: {
    en: '{nickname} has opened a page of Nubbit’s diary.',
    ko: '{nickname}님이 너빗의 일기를 한 페이지 펼쳤어요.',
    ja: '{nickname}さんがナビットの日記を1ページ開きました。',
    tw: '{nickname}翻開了一頁納比日記。',
    es: '{nickname} ha abierto una página del diario de Nubbit.',
    de: '{nickname} hat eine Seite in Nubbits Tagebuch aufgeschlagen.',
    fr: '{nickname} a ouvert une page du journal de Nubbit.',
  },
} satisfies Histories;
