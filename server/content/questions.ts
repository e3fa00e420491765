import type { Language } from '../domains/membership.ts';

type Topic = { id: string } & Record<Language, string>;

export const topics: Topic[] = [
  {
    id: 'firstSmile',
    en: 'What was the first thing about me<>that made you smile?',
    ko: '나를 보고<>처음 웃게 된 이유는 뭐였어?',
    ja: '私のどんなところを見て、<>最初に笑顔になった？',
    tw: '我身上第一個讓你微笑的<>是什麼？',
    es: '¿Qué fue lo primero de mí<>que te hizo sonreír?',
    de: 'Was hat dich an mir<>zum ersten Mal lächeln lassen?',
    fr: 'Qu’est-ce qui, chez moi,<>t’a fait sourire en premier ?',
  },
];
