/*
 * Tells of a new memo, as a push and as a line of the alarm list.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * Unlike the push for a comment, this one doesn't quote what was written. The body has no slot and
 * only says where the memo is waiting.
 */
export const pushes = {
  WRITE_MEMO: {
    en: { title: '{nickname} has written you a memo', body: 'It lies with your other memos.' },
    ko: { title: '{nickname}님이 쪽지를 썼어요', body: '쪽지함에서 기다리고 있어요.' },
    ja: { title: '{nickname}さんがメモを書きました', body: 'ふたりのメモの中で待っています。' },
    tw: { title: '{nickname}寫了一張小紙條給你', body: '就放在你們的小紙條裡。' },
    es: { title: '{nickname} te ha escrito una nota', body: 'Te espera con las demás notas.' },
    de: { title: '{nickname} hat dir einen Zettel geschrieben', body: 'Er hängt bei den anderen.' },
    fr: { title: '{nickname} t’a écrit un petit mot', body: 'Il t’attend parmi les autres.' },
  },
} satisfies Pushes;

/**
 * Leaves the memo's text out too, so `{nickname}` is the only detail it needs.
 */
export const histories = {
  WriteMemoHistorySubset: {
    en: '{nickname} has written a memo.',
    ko: '{nickname}님이 쪽지를 썼어요.',
    ja: '{nickname}さんがメモを書きました。',
    tw: '{nickname}寫了一張小紙條。',
    es: '{nickname} ha escrito una nota.',
    de: '{nickname} hat einen Zettel geschrieben.',
    fr: '{nickname} a écrit un petit mot.',
  },
} satisfies Histories;
