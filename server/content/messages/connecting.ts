/*
 * Announces that two people have become a couple, once as a push and once in the alarm list.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * Written to the one who was found: `{nickname}` is the partner who came.
 */
export const pushes = {
  CONNECT_COUPLE: {
    en: { title: 'You two are connected!', body: '{nickname} has found you. Say hello!' },
    ko: {
      title: '두 사람이 연결됐어요!',
      body: '{nickname}님이 찾아왔어요. 홈에서 인사해 보세요.',
    },
    ja: {
      title: 'ふたりがつながりました！',
      body: '{nickname}さんが来てくれました。ホームであいさつしましょう。',
    },
    tw: { title: '你們配對成功了！', body: '{nickname}找到你了，到首頁打個招呼吧。' },
    es: { title: '¡Hay conexión!', body: '{nickname} te ha encontrado. ¡Dile hola!' },
    de: { title: 'Ihr seid verbunden!', body: '{nickname} hat dich gefunden. Sag gleich hallo!' },
    fr: {
      title: 'Votre lien est noué !',
      body: '{nickname} vient d’arriver. Dis-lui bonjour !',
    },
  },
} satisfies Pushes;

/**
 * Has no slot, so the line reads the same for both partners, whoever connected to whom.
 */
export const histories = {
  ConnectCoupleHistorySubset: {
    en: 'You two are connected.',
    ko: '두 사람이 연결됐어요.',
    ja: 'ふたりがつながりました。',
    tw: '你們配對成功了。',
    es: 'Ya hay conexión en la pareja.',
    de: 'Ihr seid jetzt verbunden.',
    fr: 'Votre lien est noué.',
  },
} satisfies Histories;
