/*
 * Holds the alarm list's line for an opened gift.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * Opening a gift has no push text, but messages.ts spreads this.
 */
export const pushes = {} satisfies Pushes;

/**
 * Doesn't say which gift it was.
 */
export const histories = {
  ReceiveOperationEventItemSubset: {
    en: '{nickname} has opened a gift for you two.',
    ko: '{nickname}님이 두 사람의 선물을 열었어요.',
    ja: '{nickname}さんがふたりへの贈り物を受け取りました。',
    tw: '{nickname}收下了送給你們的禮物。',
    es: '{nickname} ha abierto un regalo para los dos.',
    de: '{nickname} hat ein Geschenk für euch abgeholt.',
    fr: '{nickname} a ouvert un cadeau pour vous deux.',
  },
} satisfies Histories;
