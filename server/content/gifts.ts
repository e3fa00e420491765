import type { Language } from '../domains/caller.ts';

/** What every couple finds waiting in its first days. */
export const welcomeGift: Record<Language, { title: string; desc: string }> = {
  en: { title: '30 pebbles to begin with', desc: 'A ticket for 30 pebbles.' },
  ko: { title: '시작을 축하하는 조약돌 30개', desc: '조약돌 30개 교환권이에요.' },
  ja: { title: 'はじまりの贈り物、小石30個', desc: '小石30個のチケットです。' },
  tw: { title: '祝你們有個好開始：30 顆小石頭', desc: '可兌換 30 顆小石頭的票券。' },
  es: { title: '30 piedrecitas para empezar', desc: 'Un vale por 30 piedrecitas.' },
  de: { title: '30 Kiesel zum Anfang', desc: 'Ein Gutschein für 30 Kiesel.' },
  fr: { title: '30 galets pour commencer', desc: 'Un ticket pour 30 galets.' },
};
