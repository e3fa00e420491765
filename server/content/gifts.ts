/*
 * Holds the title and description of each gift in seven languages, keyed by the gifts in the
 * rules. Because the keys come from `GIFTS`, a gift added there without texts here fails the type
 * check, and so does a gift that lacks a language. `GIFTS` is imported as a type only, so this
 * module doesn't load the rules at run time. `{value}` is left in the texts as a slot for the
 * amount, to be filled in when they are shown.
 */
import type { GIFTS } from '../../src/rules.ts';
import type { Language } from '../domains/caller.ts';

/**
 * A text may leave `{value}` out, as those of `firstWeek` do, which promise one question and need
 * no amount.
 */
type Texts = Record<Language, { title: string; desc: string }>;

/** What the alarm list calls them. */
export const giftTexts: Record<keyof typeof GIFTS, Texts> = {
  welcome: {
    en: { title: '{value} pebbles to begin with', desc: 'A ticket for {value} pebbles.' },
    ko: { title: '시작을 축하하는 조약돌 {value}개', desc: '조약돌 {value}개 교환권이에요.' },
    ja: { title: 'はじまりの贈り物、小石{value}個', desc: '小石{value}個のチケットです。' },
    tw: { title: '見面禮：{value} 顆小石頭', desc: '可兌換 {value} 顆小石頭的票券。' },
    es: { title: '{value} piedrecitas para empezar', desc: 'Un vale por {value} piedrecitas.' },
    de: { title: '{value} Kiesel zum Anfang', desc: 'Ein Gutschein für {value} Kiesel.' },
    fr: { title: '{value} galets pour commencer', desc: 'Un ticket pour {value} galets.' },
  },
  firstWeek: {
    en: { title: 'One more question for your first week', desc: 'A ticket for a new question.' },
    ko: { title: '연결 일주일 기념, 질문 하나 더', desc: '새 질문을 받는 교환권이에요.' },
    ja: { title: 'つながって1週間、質問をもうひとつ', desc: '新しい質問のチケットです。' },
    tw: { title: '連線滿一週，再來一題', desc: '可兌換一個新問題的票券。' },
    es: {
      title: 'Una pregunta más por vuestra primera semana',
      desc: 'Un vale por una pregunta nueva.',
    },
    de: { title: 'Eine Frage mehr zur ersten Woche', desc: 'Ein Gutschein für eine neue Frage.' },
    fr: {
      title: 'Une question de plus pour votre première semaine',
      desc: 'Un ticket pour une question.',
    },
  },
  firstMonth: {
    en: { title: '{value} rubies for your first month', desc: 'A ticket for {value} rubies.' },
    ko: { title: '연결 한 달 기념, 루비 {value}개', desc: '루비 {value}개 교환권이에요.' },
    ja: { title: 'つながって1か月、ルビー{value}個', desc: 'ルビー{value}個のチケットです。' },
    tw: { title: '連線滿一個月：{value} 顆紅寶石', desc: '可兌換 {value} 顆紅寶石的票券。' },
    es: { title: '{value} rubíes por vuestro primer mes', desc: 'Un vale por {value} rubíes.' },
    de: { title: '{value} Rubine zum ersten Monat', desc: 'Ein Gutschein für {value} Rubine.' },
    fr: { title: '{value} rubis pour votre premier mois', desc: 'Un ticket pour {value} rubis.' },
  },
};
