/*
 * Gives the French wording for the pages of Nubbit's diary, the small notes and the snail-mail
 * letters. The English module comes in as a type only, so it sets the shape and leaves no import
 * behind at run time. A group or text that is missing here, or one that English lacks, stops the
 * type check. Placeholders are plain characters to that check, so a misspelt one gets through it.
 */
import type { memos as english } from '#/locales/en/memos';

/**
 * "Nub" is joined to the placeholder, so the caller passes the bare name: "Mina" gives "MinaNub",
 * while "MinaNub" would give "MinaNubNub". In `sp1202`, `text` needs no name and `textWithPet`
 * does. "Accrocher" and "Décrocher" stand in both `sp1203` and `sp1304`, so rewording one pair
 * leaves the other as it was.
 */
export const memos: typeof english = {
  sp1201: {
    spoilerTitle: 'À suivre…',
    spoilerDesc: 'Nubbit est en train d’écrire.',
    newDiaryTitle: 'Chapitre {{section}} terminé !',
    newDiaryDesc:
      'Le chapitre {{section}} du journal est plein,\net un nouveau vous attend déjà.\nVite, ouvrez la page suivante !',
  },
  sp1202: {
    text: 'Gribouilli, gribouilla…\nNubbit écrit dans son journal.',
    textWithPet: 'Gribouilli, gribouilla…\n{{petName}}Nub écrit dans son journal.',
  },
  sp1203: {
    title: 'Journal de Nubbit',
    mainEmpty: 'Cette page est encore blanche.\nCe sera pour la prochaine fois !',
    mainNormal: 'Une nouvelle page !',
    mainLvUp2: 'Cette page vous dit quelque chose ?\nNubbit l’a décorée pour vous !',
    mainUniq: 'Oh ! Cette page est devenue\nvraiment spéciale.',
    buttonLeft: 'Partager',
    buttonRightSet: 'Accrocher',
    buttonRightClear: 'Décrocher',
  },
  sp1205: {
    emptyDescription:
      'Gardez des galets pour ouvrir une page\ndu journal de Nubbit.\nElles sont à la boutique.',
  },
  sp1301: {
    button: 'À la boutique',
    empty: 'Il n’y a encore rien ici.',
  },
  sp1303: {
    memoPlaceholder: 'Qu’as-tu envie de lui dire ?',
    popupTitle: 'Enregistrer ce petit mot ?',
    popupBody: 'Ensuite, il ne pourra plus changer.\nTu le laisses comme ça ?',
    popupConfirm: 'Enregistrer',
    popupCancel: 'Modifier',
  },
  sp1304: {
    displayHome: 'Accrocher',
    removeHome: 'Décrocher',
    removeMemo: 'Tu veux vraiment supprimer ce petit mot ?',
    removeMemoConfirm: 'Oui',
    removeMemoCancel: 'Non',
  },
  timeCapsule: {
    featureTitle: 'Courrier escargot',
    confirmDesc1: 'Quand le temps sera écoulé, tu pourras lire la lettre.',
    confirmDesc2: 'Cette carte n’existait que pour l’événement <Courrier des fêtes>.',
  },
};
