/*
 * Supplies the French wording shared across the app: button labels, error messages, sharing texts,
 * short notices, relative times, profile fields and update prompts. Two kinds of value are mixed
 * in. The support address and the pebble reward are worked out once, when the module loads, and
 * become part of the string. Names, codes, limits and versions stay as double-brace placeholders,
 * because they depend on the user or the moment.
 */
import type { common as english } from '#/locales/en/common';
import { supportMail } from '#/locales/supportMail';
import { AD_PEBBLES } from '#/rules';

/**
 * Labels quoted inside sentences must match the real ones: [Écris-nous] in
 * bookmarkNetworkIssueDesc repeats common.contact, and the path in noEmailBody ends with the same
 * words as sp0707.copyInfo in the French couple texts. Rename one and the instructions point to
 * something users cannot find. The address appears both as common.email and inside noEmailBody,
 * each from the same call with 'fr'. The time strings use abbreviated units, so no plural forms
 * are needed: 1 gives "1 min" and 5 gives "5 min". The lower-case alarmNoPartner fits in the
 * middle of a sentence, whereas noPartner is capitalised to stand alone.
 */
export const common: typeof english = {
  app: {
    goToStore: 'Mettre à jour',
  },
  common: {
    confirm: 'OK',
    cancel: 'Annuler',
    close: 'Fermer',
    delete: 'Supprimer',
    link: 'Voir',
    doLater: 'Plus tard',
    finish: 'Terminé',
    next: 'Suivant',
    save: 'Enregistrer',
    exit: 'Quitter',
    stay: 'Rester',
    back: 'Retour',
    edit: 'Modifier',
    email: supportMail('fr'),
    pairlo: 'Pairlo',
    previous: 'Précédent',
    gem: 'Rubis',
    pebble: 'Galets',
    contact: 'Écris-nous',
    setting: 'Réglages',
  },
  errors: {
    oops: 'Oups…',
    wrongCodeTitle: 'Ce code n’ouvre rien',
    postAnswerErrorTitle: 'Ta réponse n’est pas encore enregistrée 😭',
    postAnswerErrorBody:
      'Quelque chose s’est mal passé.\nSi ça recommence, tire la liste des questions vers le bas.\nTa réponse reste en brouillon.',
    undefinedError: 'Quelque chose s’est mal passé.',
    commonErrorTitle: 'As-tu du réseau ?\nSi oui, relance Pairlo.',
    commonErrorDesc: 'Cette page n’a pas voulu\ns’ouvrir pour le moment.',
    reload: 'Relancer Pairlo',
    invalidToken:
      'Ton compte vient de s’ouvrir sur un autre appareil.\nPairlo ne marche que sur un seul à la fois.',
    petMealAdIncompleteTitle: 'La pub s’est arrêtée trop tôt.\nTouche encore une fois [Nourrir].',
    bookmarkNetworkIssueDesc:
      'Impossible de garder cette question pour l’instant. Si ça dure plus de quelques minutes, passe par [Écris-nous].',
    bookmarkNetworkIssueTitle: 'Réessaie dans un petit moment.',
  },
  notice: {
    noticeDetail: 'En savoir plus',
    noticeCheck: 'Les nouveautés de Pairlo',
  },
  share: {
    defaultTitle: 'Pairlo : chaque jour, un peu plus proches',
    invitationTitle: 'Invite ta moitié sur Pairlo',
    invitationMessage:
      '{{nickname}} veut partager Pairlo avec toi.\nCode couple : {{code}}\nC’est par ici :\n{{link}}',
  },
  snackbar: {
    go: 'Voir',
    coupleCodeCopyBody: 'Code copié.\nEnvoie-le à ta moitié !',
    forkTitle: 'Coucou, coucou ! 🤨👉🏻👉🏻',
    forkResponse: 'Tu as fait coucou à {{opponent}}.',
    increaseAnswerLimit: 'Tu as maintenant {{limit}} caractères.',
    copyInfoBody: 'Voilà, {{myName}}, tes infos sont copiées.',
    alarmNoPartner: 'ta moitié',
  },
  sp0316: {
    title: `${AD_PEBBLES} galets de plus !`,
    description: 'Les galets servent à plein de choses.\nTouche celui en haut de l’accueil !',
    confirm: 'Chouette !',
  },
  time: {
    now: 'À l’instant',
    minutesAgo: '{{time}} min',
    hoursAgo: '{{time}} h',
    daysAgo: '{{time}} j',
  },
  trouble: {
    noConnection:
      'Impossible de joindre Pairlo. Vérifie ton réseau et réessaie dans un petit moment.',
    timeTaken: 'Cette heure est déjà prise, ou ta moitié vient de choisir la vôtre.',
    gone: 'Cela a déjà été supprimé.',
    paidTwice:
      'Ta moitié a été plus rapide. Ce que tu as payé t’attend en {{amount}} rubis dans le baluchon.',
    named: 'Ta moitié a été plus rapide : il a déjà un nom.',
    fullStorage: 'La mémoire de ton téléphone est pleine. Fais un peu de place et réessaie.',
  },
  user: {
    nickname: 'Surnom',
    birthday: 'Anniversaire',
    pickBloodType: 'Quel est ton groupe sanguin ?',
    bloodTypeTitle: 'Groupe sanguin',
    bloodType: '{{type}}',
    codeInput: 'Code couple',
    noPartner: 'Ma moitié',
    noEmailTitle: 'Pas de compte mail ici',
    noEmailBody: `Écris-nous à ${supportMail('fr')}\net colle tes infos Pairlo.\n[Accueil – Nous deux (le quatrième onglet en bas) – Mes infos Pairlo – Copier mes infos Pairlo]`,
  },
  version: {
    versionUpdateTitle: 'Du nouveau !',
    versionUpdateBody: 'Pairlo {{version}} est là.\nTu fais la mise à jour ?',
  },
  codepush: {
    buttonText: 'Mettre à jour',
    title: 'Pairlo a appris des choses',
    desc: 'Pour continuer, il te faut la nouvelle version.\nCe ne sera pas long.',
    updateProgress: 'Mise à jour de Pairlo',
    subDesc: 'Avec Nubbit, on se découvre un peu plus.',
  },
};
