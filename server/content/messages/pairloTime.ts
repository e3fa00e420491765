/*
 * Words what a couple reads about their shared question time: a push when the time comes, and both
 * a push and an alarm list line when one of them first sets it or later moves it. Pushes and lines
 * sit in separate tables with different key styles, so setting or moving the time is worded twice
 * and the two texts have to be kept in agreement. The coming of the time has no entry among the
 * lines.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * `satisfies` rejects an entry that lacks a language yet keeps the exact keys in the type, which
 * an annotation as Pushes would widen to plain strings. PAIRLO_TIME has no {nickname}, since the
 * clock sets it off and not one of the two, and its body speaks to both.
 */
export const pushes = {
  PAIRLO_TIME: {
    en: { title: 'It’s Pairlo Time', body: 'Nubbit is waiting for you two with a question.' },
    ko: { title: '페어로 타임이에요', body: '너빗이 질문을 들고 두 사람을 기다려요.' },
    ja: { title: 'ペアロタイムです', body: 'ナビットが質問を持ってふたりを待っています。' },
    tw: { title: 'Pairlo 時間到了', body: '納比帶著問題在等你們喔。' },
    es: { title: 'Es la hora Pairlo', body: 'Nubbit os espera con una pregunta.' },
    de: { title: 'Es ist Pairlo-Zeit', body: 'Nubbit wartet mit einer Frage auf euch beide.' },
    fr: { title: 'C’est l’heure Pairlo', body: 'Nubbit vous attend avec une question.' },
  },
  INIT_PAIRLO_TIME: {
    en: {
      title: 'Your Pairlo Time is set',
      body: '{nickname} has chosen when your questions come.',
    },
    ko: { title: '페어로 타임이 정해졌어요', body: '{nickname}님이 질문 받을 시간을 골랐어요.' },
    ja: {
      title: 'ペアロタイムが決まりました',
      body: '{nickname}さんが質問の届く時間を選びました。',
    },
    tw: { title: 'Pairlo 時間設定好了', body: '{nickname}選好了送問題來的時間。' },
    es: {
      title: 'Ya tenéis hora Pairlo',
      body: '{nickname} ha elegido cuándo llegan las preguntas.',
    },
    de: {
      title: 'Eure Pairlo-Zeit steht fest',
      body: '{nickname} hat gewählt, wann eure Fragen kommen.',
    },
    fr: {
      title: 'Votre heure Pairlo est fixée',
      body: '{nickname} a choisi l’heure de vos questions.',
    },
  },
  USE_PAIRLO_TIME_TICKET_ITEM: {
    en: {
      title: 'Your Pairlo Time has changed',
      body: '{nickname} has chosen a new time for your questions.',
    },
    ko: {
      title: '페어로 타임이 바뀌었어요',
      body: '{nickname}님이 질문 받을 시간을 새로 골랐어요.',
    },
    ja: {
      title: 'ペアロタイムが変わりました',
      body: '{nickname}さんが質問の届く時間を選び直しました。',
    },
    tw: { title: 'Pairlo 時間改了', body: '{nickname}重新選了送問題來的時間。' },
    es: {
      title: 'Vuestra hora Pairlo ha cambiado',
      body: '{nickname} ha elegido otra hora para las preguntas.',
    },
    de: {
      title: 'Eure Pairlo-Zeit ist jetzt eine andere',
      body: '{nickname} hat neu gewählt, wann eure Fragen kommen.',
    },
    fr: {
      title: 'Votre heure Pairlo a changé',
      body: '{nickname} a choisi une autre heure pour vos questions.',
    },
  },
} satisfies Pushes;

/**
 * These keys end in Subset without the History found in DrawPetSkinHistorySubset, and must stay so
 * because they repeat the API's own spelling. With Jun as the user, the first English line reads
 * “Jun has set your Pairlo Time.”
 */
export const histories = {
  InitPairloTimeSubset: {
    en: '{nickname} has set your Pairlo Time.',
    ko: '{nickname}님이 페어로 타임을 정했어요.',
    ja: '{nickname}さんがペアロタイムを決めました。',
    tw: '{nickname}設定了 Pairlo 時間。',
    es: '{nickname} ha elegido vuestra hora Pairlo.',
    de: '{nickname} hat eure Pairlo-Zeit festgelegt.',
    fr: '{nickname} a choisi votre heure Pairlo.',
  },
  UsePairloTimeTicketItemSubset: {
    en: '{nickname} has changed your Pairlo Time.',
    ko: '{nickname}님이 페어로 타임을 바꿨어요.',
    ja: '{nickname}さんがペアロタイムを変更しました。',
    tw: '{nickname}改了 Pairlo 時間。',
    es: '{nickname} ha cambiado vuestra hora Pairlo.',
    de: '{nickname} hat eure Pairlo-Zeit geändert.',
    fr: '{nickname} a changé votre heure Pairlo.',
  },
} satisfies Histories;
