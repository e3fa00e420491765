/*
 * Holds the texts for things bought for the room, and the lookup that turns a thing's id into its
 * name.
 */
import { themeTexts } from '../themes.ts';
import type { Histories, Names, Pushes } from './types.ts';

/**
 * Neither push names the thing: the first makes the partner look for it, the second hints at a new
 * housemate.
 */
export const pushes = {
  PURCHASE_OBJET_ITEM: {
    en: { title: 'Something new for your room', body: '{nickname} has bought it. Where is it?' },
    ko: { title: '방에 새 물건이 왔어요', body: '{nickname}님이 골랐어요. 어디에 있을까요?' },
    ja: { title: 'お部屋に新しいものが届きました', body: '{nickname}さんが選びました。どこかな？' },
    tw: { title: '房間有新東西了', body: '{nickname}買的。找找看在哪裡？' },
    es: {
      title: 'Algo nuevo para vuestra habitación',
      body: 'Lo ha comprado {nickname}. ¿Dónde está?',
    },
    de: { title: 'Etwas Neues für euer Zimmer', body: '{nickname} hat es gekauft. Wo steckt es?' },
    fr: { title: 'Du nouveau pour votre chambre', body: '{nickname} l’a acheté. Où est-ce ?' },
  },
  PURCHASE_SPECIAL_OBJET_ITEM: {
    en: {
      title: 'A very special gift',
      body: '{nickname} has unpacked it. Somebody new lives with you.',
    },
    ko: { title: '아주 특별한 선물', body: '{nickname}님이 열어 봤어요. 새 식구가 생겼어요.' },
    ja: {
      title: 'とても特別な贈り物',
      body: '{nickname}さんが開けました。新しい仲間がやってきました。',
    },
    tw: { title: '一份很特別的禮物', body: '{nickname}拆開了。家裡多了一位新成員。' },
    es: {
      title: 'Un regalo muy especial',
      body: '{nickname} lo ha abierto. Alguien nuevo vive con vosotros.',
    },
    de: {
      title: 'Ein ganz besonderes Geschenk',
      body: '{nickname} hat es ausgepackt. Bei euch wohnt jemand Neues.',
    },
    fr: {
      title: 'Un cadeau très spécial',
      body: '{nickname} l’a ouvert. Quelqu’un de nouveau vit chez vous.',
    },
  },
} satisfies Pushes;

/**
 * `{objet}` arrives as an id and is replaced through `names` below, so the line follows the
 * reader's language.
 */
export const histories = {
  PurchaseObjetItemHistorySubset: {
    en: '{nickname} has brought home: {objet}.',
    ko: '{nickname}님이 새 물건을 들였어요: {objet}',
    ja: '{nickname}さんが新しくお迎えしました：{objet}',
    tw: '{nickname}帶回家：{objet}',
    es: '{nickname} ha traído a casa: {objet}.',
    de: '{nickname} hat etwas mitgebracht: {objet}.',
    fr: '{nickname} a rapporté à la maison : {objet}.',
  },
} satisfies Histories;

export const names = {
  // The key has to match the slot `{objet}`, as `tellHistory` finds the lookup by it.
  objet(id, language) {
    // Widened to plain string keys, since the parts of an id can be any text.
    const themes: Record<string, { objets: Record<string, string[]> }> = themeTexts[language];
    // An id is theme and place joined by a hyphen: "attic-floor" gives "attic" and "floor".
    const [theme = '', place = ''] = id.split('-');
    // The name comes first in the list. An unknown id gives `undefined`, and `tellHistory` then
    // shows the value itself.
    return themes[theme]?.objets[place]?.[0];
  },
} satisfies Names;
