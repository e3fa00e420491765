/*
 * Supplies the French texts for naming Nubbit, for its sleep in stone and for its meals. Numbers
 * and names reach them in two ways. The name limit is written into its sentence once, when the
 * module loads, while text in double braces waits for the values given with each lookup. The three
 * `dormantTrigger` pairs go from the news that Nubbit has turned to stone, through a reminder, to
 * a last knock.
 */
import type { pet as english } from '#/locales/en/pet';
import { PET_NAME_LIMIT } from '#/rules';

/**
 * In `sp0309`, `description` takes its number from the rules, but `error` shows whatever the
 * caller passes as `letters`, so the caller has to pass the same limit or the two sentences
 * disagree. `nickname` is the ending that the other texts write out after `{{petName}}`; a new
 * ending has to be changed in all of them. In `sp0310`, `titleName` and `titleRename` need the
 * name just typed in, but `titleFirstRename` needs the one the pet already has, since it asks
 * whether that pet wants another.
 */
export const pet: typeof english = {
  sp0308: {
    touchDescription: 'Touche Nubbit pour le faire grandir !',
  },
  sp0309: {
    description: `${PET_NAME_LIMIT} caractères au maximum.\n« Nub » s’ajoute tout seul.`,
    error: 'De 1 à {{letters}} caractères, s’il te plaît',
    button: 'C’est celui-là !',
    placeholder: 'Œuf',
    nickname: 'Nub',
  },
  sp0310: {
    title: 'Bonjour, moi c’est Pobby !\nNubbit n’a pas encore de nom.',
    titleName: 'J’écris {{petName}}Nub\nsur son acte de naissance ?',
    titleRename: 'Désormais, Nubbit s’appellera\n{{petName}}Nub ?',
    titleFirstRename:
      'Bonjour, moi c’est Pobby !\nLes nouveaux noms, c’est mon affaire.\n{{petName}}Nub en veut un ?',
    subtext: 'En avez-vous choisi un ensemble ?',
    subtextName: '{{petName}}Nub a l’air d’aimer aussi.',
    subtextRename: '{{petName}}Nub a l’air d’aimer aussi.',
    subtextFirstRename: 'L’avez-vous choisi ensemble ?',
    buttonCancel: 'Pas encore',
    buttonCancelName: 'Annuler',
    buttonRegisterName: 'Oui, c’est ça !',
    buttonRegisterRename: 'Oui, c’est ça !',
  },
  sp0311: {
    titleName: 'L’acte de naissance est prêt !',
    titleRename: 'Nubbit a un nouveau nom !',
    subtextName: 'Donnez beaucoup d’amour à {{petName}}Nub.\nÀ bientôt !',
    subtextRename: 'Donnez beaucoup d’amour à {{petName}}Nub.\nÀ bientôt !',
  },
  dormant: {
    description1: 'Zzz… encore cinq minutes…',
    description2: 'J’ai rêvé d’une question…',
    description3: 'Sans vous deux, quel silence…',
    tutorialTitle: '[Flash info] Nubbit est pétrifié !',
    tutorialDescription:
      'Si aucune nouvelle question n’arrive\npendant longtemps, Nubbit se change en galet !',
    petUnlockTitle: 'Enfin libre !',
    petUnlockDescription:
      'Là-dedans, il faisait noir et froid.\nAllez, on répond à plein de questions !',
    unlockSubtext: 'Touche ici pour l’ouvrir.',
    unlockAvailableTitle: 'Vous pouvez libérer Nubbit ! 🪨🔨',
    unlockAvailableDesc: 'Une nouvelle question est là. Vite, réveillez-le !',
    dormantTriggerStartTitle: 'Nubbit s’est changé en pierre…',
    dormantTriggerStartDesc: 'Seule une nouvelle question peut le réveiller.',
    dormantTriggerReminderTitle: 'Toc, toc…',
    dormantTriggerReminderDesc: 'Nubbit attend toujours dans sa pierre.',
    dormantTriggerLastTitle: 'Un dernier toc, toc de Nubbit',
    dormantTriggerLastDesc: 'Je vais dormir. Réveillez-moi quand vous voulez.',
  },
  petMeal: {
    feed: 'Nourrir Nubbit',
    tutorialTitle: 'Le repas de Nubbit',
    tutorialDescription:
      'Arrête le plat avec le bouton.\nS’il plaît à Nubbit, vous gagnez des galets !\n*Les détails et les probabilités sont sous [En savoir plus].',
    failTitle: 'Mmh… pas aujourd’hui.',
    failDescription: 'Ce n’est pas trop le goût de Nubbit.',
    successTitle: 'Miam !',
    successDescription: 'Nubbit a tout mangé et te dit merci.',
    jackpotTitle: 'Le meilleur repas du monde !',
    jackpotDescription: 'C’est le plat préféré de Nubbit !\nTiens, une grosse poignée de galets.',
    oneMore: 'Encore',
    goldDescription: '*Avec Pairlo Gold, tu me nourris sans pub.',
    skip: 'La suite une autre fois',
    notAvailable: 'Je n’ai plus faim',
    unsupportedOSTitle: 'Impossible de nourrir Nubbit ici.',
    unsupportedOSDescription:
      'Le système de ton téléphone est trop ancien. Mets-le à jour, s’il te plaît.',
  },
};
