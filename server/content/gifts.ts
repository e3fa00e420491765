import type { Language } from '../domains/caller.ts';

/** What every couple finds waiting in its first days. */
export const welcomeGift: Record<Language, { title: string; desc: string }> = {
  en: { title: 'A little gift to begin with', desc: 'A ticket for 30 pebbles.' },
  ko: { title: '시작을 축하하는 작은 선물', desc: '조약돌 30개 교환권이에요.' },
  ja: { title: 'はじまりの小さな贈り物', desc: '小石30個のチケットです。' },
  tw: { title: '祝你們有個好開始的小禮物', desc: '可兌換 30 顆小石頭的票券。' },
  es: { title: 'Un pequeño regalo para empezar', desc: 'Un vale por 30 piedrecitas.' },
  de: { title: 'Ein kleines Geschenk zum Anfang', desc: 'Ein Gutschein für 30 Kiesel.' },
  fr: { title: 'Un petit cadeau pour commencer', desc: 'Un ticket pour 30 galets.' },
};
