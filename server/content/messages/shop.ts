/*
 * Words the three purchases one partner can make for both: pebbles paid for with rubies, rubies,
 * and Pairlo Gold. What is bought is shared, so the titles speak to the two of them and {nickname}
 * in the body tells who did it. The pushes leave out amounts, and the alarm list lines give them.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * None of these texts has a placeholder besides {nickname}, so a push can be worded without
 * knowing the product's size. The membership is told as a gift, because one partner's purchase
 * gives Pairlo Gold to both.
 */
export const pushes = {
  PURCHASE_PEBBLE_PRODUCT: {
    en: { title: 'New pebbles for you two', body: '{nickname} has traded in some rubies.' },
    ko: { title: '두 사람의 조약돌이 늘었어요', body: '{nickname}님이 루비를 조약돌로 바꿨어요.' },
    ja: { title: 'ふたりの小石が増えました', body: '{nickname}さんがルビーと交換しました。' },
    tw: { title: '你們的小石頭變多了', body: '{nickname}用紅寶石換來的。' },
    es: { title: 'Más piedrecitas para los dos', body: '{nickname} ha cambiado unos rubíes.' },
    de: { title: 'Neue Kiesel für euch zwei', body: '{nickname} hat Rubine eingetauscht.' },
    fr: { title: 'De nouveaux galets pour vous deux', body: '{nickname} a échangé des rubis.' },
  },
  PURCHASE_RUBY_PRODUCT: {
    en: { title: 'Rubies for you two', body: '{nickname} has bought them. What will they become?' },
    ko: { title: '두 사람의 루비가 도착했어요', body: '{nickname}님이 샀어요. 어디에 써 볼까요?' },
    ja: {
      title: 'ふたりのルビーが届きました',
      body: '{nickname}さんが購入しました。何に使いましょうか？',
    },
    tw: { title: '你們的紅寶石到了', body: '{nickname}買的，要拿來做什麼呢？' },
    es: {
      title: 'Rubíes para los dos',
      body: 'Los ha comprado {nickname}. ¿Qué haréis con ellos?',
    },
    de: { title: 'Rubine für euch zwei', body: '{nickname} hat sie gekauft. Was wird daraus?' },
    fr: { title: 'Des rubis pour vous deux', body: '{nickname} les a achetés. Qu’en ferez-vous ?' },
  },
  PURCHASE_MEMBERSHIP_PRODUCT: {
    en: { title: 'You two are on Pairlo Gold', body: 'It’s a gift from {nickname}.' },
    ko: { title: '이제 두 사람은 페어로 골드예요', body: '{nickname}님이 준 선물이에요.' },
    ja: { title: 'ふたりはペアロゴールドになりました', body: '{nickname}さんからの贈り物です。' },
    tw: { title: '你們有 Pairlo Gold 了', body: '這是{nickname}送的禮物。' },
    es: { title: 'Ya tenéis Pairlo Gold', body: 'Es un regalo de {nickname}.' },
    de: { title: 'Ihr habt jetzt Pairlo Gold', body: 'Ein Geschenk von {nickname}.' },
    fr: { title: 'Vous avez Pairlo Gold', body: 'C’est un cadeau de {nickname}.' },
  },
} satisfies Pushes;

/**
 * The pebble line needs both {rubies}, the price, and {pebbles}, what came of it: with 30 and 300
 * it reads “Jun has traded 30 rubies for 300 pebbles.” In the ruby line {rubies} is the amount
 * gained instead. PurchaseMemberShipProductSubset has a capital S in the middle and no History,
 * unlike the two keys before it; keys are case-sensitive, so it has to keep the API's spelling.
 */
export const histories = {
  PurchasePebbleProductHistorySubset: {
    en: '{nickname} has traded {rubies} rubies for {pebbles} pebbles.',
    ko: '{nickname}님이 루비 {rubies}개를 조약돌 {pebbles}개로 바꿨어요.',
    ja: '{nickname}さんがルビー{rubies}個を小石{pebbles}個と交換しました。',
    tw: '{nickname}用 {rubies} 顆紅寶石換了 {pebbles} 顆小石頭。',
    es: '{nickname} ha cambiado {rubies} rubíes por {pebbles} piedrecitas.',
    de: '{nickname} hat {rubies} Rubine gegen {pebbles} Kiesel getauscht.',
    fr: '{nickname} a échangé {rubies} rubis contre {pebbles} galets.',
  },
  PurchaseRubyProductHistorySubset: {
    en: '{nickname} has bought {rubies} rubies.',
    ko: '{nickname}님이 루비 {rubies}개를 샀어요.',
    ja: '{nickname}さんがルビーを{rubies}個購入しました。',
    tw: '{nickname}買了 {rubies} 顆紅寶石。',
    es: '{nickname} ha comprado {rubies} rubíes.',
    de: '{nickname} hat {rubies} Rubine gekauft.',
    fr: '{nickname} a acheté {rubies} rubis.',
  },
  PurchaseMemberShipProductSubset: {
    en: '{nickname} has given you two Pairlo Gold.',
    ko: '{nickname}님이 두 사람에게 페어로 골드를 선물했어요.',
    ja: '{nickname}さんがふたりにペアロゴールドを贈りました。',
    tw: '{nickname}送給你們 Pairlo Gold。',
    es: '{nickname} os ha regalado Pairlo Gold.',
    de: '{nickname} hat euch Pairlo Gold geschenkt.',
    fr: '{nickname} vous a offert Pairlo Gold.',
  },
} satisfies Histories;
