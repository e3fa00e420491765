/*
 * Words the naming, renaming and growing of the couple's pet. A chosen name is never shown bare
 * here: the ending of the language follows {petName} directly, so “Bean” becomes “BeanNub” in
 * English. The same endings stand in `petNames` in server/content/pets.ts, and a change to one
 * place has to be made in the other too.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * In Korean the particles 이라는 and 으로 follow the fixed ending 넙, not the name itself, so they stay
 * correct whatever name is chosen. Moving the placeholder next to a particle would lose that.
 */
export const pushes = {
  NAMING_PET: {
    en: { title: 'Nubbit has a name!', body: '{nickname} has named it {petName}Nub.' },
    ko: {
      title: '너빗에게 이름이 생겼어요!',
      body: '{nickname}님이 {petName}넙이라는 이름을 지어 줬어요.',
    },
    ja: {
      title: 'ナビットに名前がつきました！',
      body: '{nickname}さんが{petName}ナブと名づけました。',
    },
    tw: { title: '納比有名字了！', body: '{nickname}幫牠取名叫{petName}納比。' },
    es: { title: '¡Nubbit ya tiene nombre!', body: '{nickname} lo ha llamado {petName}Nub.' },
    de: { title: 'Nubbit hat einen Namen!', body: '{nickname} hat ihn {petName}Nub genannt.' },
    fr: { title: 'Nubbit a un nom !', body: '{nickname} l’a appelé {petName}Nub.' },
  },
  CHANGE_PET_NAME: {
    en: { title: 'A new name', body: '{nickname} now calls it {petName}Nub.' },
    ko: { title: '새 이름이에요', body: '{nickname}님이 이름을 {petName}넙으로 바꿨어요.' },
    ja: { title: '新しい名前です', body: '{nickname}さんが名前を{petName}ナブに変えました。' },
    tw: { title: '納比有新名字了！', body: '{nickname}幫牠改名叫{petName}納比。' },
    es: { title: 'Un nombre nuevo', body: 'Ahora {nickname} lo llama {petName}Nub.' },
    de: { title: 'Ein neuer Name', body: '{nickname} nennt ihn jetzt {petName}Nub.' },
    fr: { title: 'Un nouveau nom', body: '{nickname} l’appelle désormais {petName}Nub.' },
  },
} satisfies Pushes;

/**
 * Growth has a line here but no push above, and it takes no placeholder, as it comes from the
 * answers of both and not from one user's act. Its text says Nubbit even for a pet that already
 * has a name.
 */
export const histories = {
  EvolvePetHistorySubset: {
    en: 'Nubbit has grown!',
    ko: '너빗이 자랐어요!',
    ja: 'ナビットが成長しました！',
    tw: '納比長大了！',
    es: '¡Nubbit ha crecido!',
    de: 'Nubbit ist gewachsen!',
    fr: 'Nubbit a grandi !',
  },
  NamingPetHistorySubset: {
    en: '{nickname} has named Nubbit {petName}Nub.',
    ko: '{nickname}님이 {petName}넙이라는 이름을 지어 줬어요.',
    ja: '{nickname}さんがナビットを{petName}ナブと名づけました。',
    tw: '{nickname}幫納比取名叫{petName}納比。',
    es: '{nickname} ha llamado {petName}Nub a Nubbit.',
    de: '{nickname} hat Nubbit {petName}Nub genannt.',
    fr: '{nickname} a appelé Nubbit {petName}Nub.',
  },
  ChangePetNameHistorySubset: {
    en: '{nickname} has renamed Nubbit: {petName}Nub.',
    ko: '{nickname}님이 이름을 {petName}넙으로 바꿨어요.',
    ja: '{nickname}さんが名前を{petName}ナブに変えました。',
    tw: '{nickname}幫納比改名叫{petName}納比。',
    es: '{nickname} ha cambiado el nombre de Nubbit: {petName}Nub.',
    de: '{nickname} hat Nubbit umbenannt: {petName}Nub.',
    fr: '{nickname} a rebaptisé Nubbit : {petName}Nub.',
  },
} satisfies Histories;
