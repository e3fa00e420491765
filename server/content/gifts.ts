import type { Language } from '../domains/caller.ts';

/** What every couple finds waiting in its first days. */
export const welcomeGift: Record<Language, { title: string; desc: string }> = {
  en: { title: '{pebbles} pebbles to begin with', desc: 'A ticket for {pebbles} pebbles.' },
  ko: { title: '시작을 축하하는 조약돌 {pebbles}개', desc: '조약돌 {pebbles}개 교환권이에요.' },
  ja: { title: 'はじまりの贈り物、小石{pebbles}個', desc: '小石{pebbles}個のチケットです。' },
  tw: { title: '見面禮：{pebbles} 顆小石頭', desc: '可兌換 {pebbles} 顆小石頭的票券。' },
  es: { title: '{pebbles} piedrecitas para empezar', desc: 'Un vale por {pebbles} piedrecitas.' },
  de: { title: '{pebbles} Kiesel zum Anfang', desc: 'Ein Gutschein für {pebbles} Kiesel.' },
  fr: { title: '{pebbles} galets pour commencer', desc: 'Un ticket pour {pebbles} galets.' },
};
