/*
 * Words the push and the alarm list line for a drawn outfit, and finds the outfit's name in the
 * reader's language. The push leaves the outfit unnamed; the line has an {outfit} placeholder,
 * spelled like the lookup in `names`.
 */
import { wardrobeTexts } from '../wardrobes.ts';
import type { Histories, Names, Pushes } from './types.ts';

export const pushes = {
  DRAW_PET_SKIN: {
    en: { title: 'Nubbit has something new to wear', body: '{nickname} drew it. Try it on!' },
    ko: { title: '너빗의 새 옷이 생겼어요', body: '{nickname}님이 뽑았어요. 입혀 볼까요?' },
    ja: {
      title: 'ナビットに新しいお洋服',
      body: '{nickname}さんが引きました。着せてみましょう！',
    },
    tw: { title: '納比有新造型了', body: '{nickname}抽到的，快給牠穿穿看！' },
    es: { title: 'Nubbit estrena modelito', body: 'Lo ha sacado {nickname}. ¡Pruébaselo!' },
    de: { title: 'Nubbit hat etwas Neues', body: '{nickname} hat es gezogen. Probiert es an!' },
    fr: { title: 'Nubbit a une nouvelle tenue', body: '{nickname} l’a piochée. Essayez-la !' },
  },
} satisfies Pushes;

export const histories = {
  DrawPetSkinHistorySubset: {
    en: '{nickname} has drawn “{outfit}”.',
    ko: '{nickname}님이 ‘{outfit}’ 옷을 뽑았어요.',
    ja: '{nickname}さんが「{outfit}」を引きました。',
    tw: '{nickname}抽到了「{outfit}」。',
    es: '{nickname} ha sacado «{outfit}».',
    de: '{nickname} hat „{outfit}“ gezogen.',
    fr: '{nickname} a pioché « {outfit} ».',
  },
} satisfies Histories;

export const names = {
  // The id comes without its wardrobe, so all wardrobes are searched and the first match wins: an
  // outfit id must not occur in two of them. For `owl` in English this gives “Who Is Still Up?”,
  // for an unknown id undefined.
  outfit(id, language) {
    // The wider type lets any string index the outfits, whose own types know just their exact ids.
    const wardrobes: { outfits: Record<string, string[]> }[] = Object.values(
      wardrobeTexts[language],
    );
    // Element 0 is the outfit's name; the saying after it stays out of the line.
    return wardrobes.find(({ outfits }) => outfits[id])?.outfits[id]?.[0];
  },
} satisfies Names;
