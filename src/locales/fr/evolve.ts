/*
 * Tells the pet's growth story in French as a table looked up first by track and then by numbered
 * stage. The CE track covers the egg in stages 0 to 4, and CA, CB, CO and CAB each begin with a
 * birth and run from 0 to 7. At a given stage, upgradeTitle and upgradeMessage announce having
 * reached it, while currentTitle is the pet's own line as it waits for the next one. The strings
 * hold no placeholders, so they can be shown without filling in values.
 */
import type english from '#/locales/en/evolve';

/**
 * Two ends of the table are deliberately thinner: CE stage 0 has no upgrade texts, since nothing
 * comes before it, and stage 7 of the other tracks has no currentTitle, since no further stage
 * follows. Code reading a stage must cope with either gap. An empty pair of angle brackets marks
 * the break between two lines, where the other texts use a newline. No space surrounds it, so
 * simply deleting it would run words together, as in "Toc, toc…quelque chose". The stage names,
 * from BébéNub at 1 to JeuneNub at 6, are the same in all four later tracks and should change
 * together.
 */
const fr: typeof english = {
  CE: {
    0: { currentTitle: 'Toc, toc…<>quelque chose bouge là-dedans !' },
    1: {
      currentTitle: 'C’est étroit ici.<>Je crois que je grandis !',
      upgradeTitle: 'L’œuf a remué !',
      upgradeMessage: 'Vos premières réponses l’ont réchauffé.<>Quelqu’un vous écoute, là-dedans.',
    },
    2: {
      currentTitle: 'Je tiens debout !<>Où êtes-vous, tous les deux ?',
      upgradeTitle: 'Deux petits pieds ! 🐣',
      upgradeMessage: 'Ils ont percé la coquille,<>et l’œuf part se promener.',
    },
    3: {
      currentTitle: 'Il y a de la lumière ici.<>C’est vous deux ?',
      upgradeTitle: 'La coquille se fend ! 💚',
      upgradeMessage: 'Quelqu’un frappe, là-dedans.<>Continuez à vous parler !',
    },
    4: {
      currentTitle: 'Encore un effort<>et je suis avec vous !',
      upgradeTitle: 'Coucou, presque éclos !',
      upgradeMessage: 'Nubbit a soulevé son couvercle.<>Qui sera-t-il donc ?',
    },
  },
  CA: {
    0: {
      currentTitle: 'J’ai rangé ma coquille.<>Et maintenant ?',
      upgradeTitle: 'Un tendre petit Nubbit est né',
      upgradeMessage: 'Il range sa coquille avec soin<>et vous fait une révérence.',
    },
    1: {
      currentTitle: 'J’ai compté mes pas.<>J’en veux de plus grands !',
      upgradeTitle: 'BébéNub fait ses premiers pas',
      upgradeMessage: 'Doucement, un pied après l’autre,<>droit dans vos bras.',
    },
    2: {
      currentTitle: 'Je vous ai gardé un biscuit.<>Je peux grandir ?',
      upgradeTitle: 'MiniNub partage tout',
      upgradeMessage: 'La moitié pour toi, la moitié pour toi.<>Les miettes sont pour Nubbit.',
    },
    3: {
      currentTitle: 'Mon journal est plein,<>et mes chaussures me serrent !',
      upgradeTitle: 'PetitNub tient un journal',
      upgradeMessage: 'À chaque page, il note<>ce que vous vous êtes raconté.',
    },
    4: {
      currentTitle: 'Mon programme de la semaine :<>grandir !',
      upgradeTitle: 'ÉcolierNub est toujours à l’heure',
      upgradeMessage: 'Son cartable est prêt la veille,<>avec une photo de vous deux dedans.',
    },
    5: {
      currentTitle: 'Je ne boude pas.<>Je réfléchis. Et je grandis.',
      upgradeTitle: 'AdoNub écrit des poèmes',
      upgradeMessage: 'Personne n’a le droit de les lire.<>L’un d’eux parle de vous deux.',
    },
    6: {
      currentTitle: 'Je me sens prêt.<>Vous me regardez ?',
      upgradeTitle: 'JeuneNub prend soin des siens',
      upgradeMessage: 'Il se souvient de chaque date<>et n’oublie jamais votre écharpe.',
    },
    7: {
      upgradeTitle: 'Le grand Nubbit,<>le plus doux de tous',
      upgradeMessage: 'Il a appris de vous deux<>avec quelle douceur on tient un cœur.',
    },
  },
  CB: {
    0: {
      currentTitle: 'J’ai fait le tour de la pièce.<>Encore !',
      upgradeTitle: 'Un petit Nubbit intrépide est né',
      upgradeMessage: 'Il a lancé sa coquille en l’air<>et part déjà en exploration.',
    },
    1: {
      currentTitle: 'Marcher, c’est ennuyeux.<>Je veux voler !',
      upgradeTitle: 'BébéNub est plus rapide que vous',
      upgradeMessage: 'Vous avez cligné des yeux, non ?<>Regardez sur l’armoire.',
    },
    2: {
      currentTitle: 'Et si j’appuie ici ?<>On essaie ?',
      upgradeTitle: 'MiniNub a des questions',
      upgradeMessage: 'Pourquoi ? Et ça, pourquoi ? Et pourquoi pas ?<>Vous savez ce que c’est.',
    },
    3: {
      currentTitle: 'Ma fusée est prête.<>Il faut juste que j’y entre !',
      upgradeTitle: 'PetitNub construit quelque chose',
      upgradeMessage: 'Il lui faut vos oreillers, trois cuillères<>et vous deux à bord.',
    },
    4: {
      currentTitle: 'J’ai pris un raccourci,<>et me voilà plus grand !',
      upgradeTitle: 'ÉcolierNub connaît un raccourci',
      upgradeMessage: 'Il prend une heure de plus,<>mais on y croise des canards.',
    },
    5: {
      currentTitle: 'Des règles ? J’ai mieux.<>Regardez !',
      upgradeTitle: 'AdoNub monte un groupe',
      upgradeMessage: 'Il joue des casseroles, très fort,<>et chaque chanson est la vôtre.',
    },
    6: {
      currentTitle: 'Le monde est grand.<>Moi aussi, dans une minute !',
      upgradeTitle: 'JeuneNub prépare son sac',
      upgradeMessage: 'Il voyage loin et rentre pour dîner,<>avec deux coquillages pour vous deux.',
    },
    7: {
      upgradeTitle: 'Le grand Nubbit,<>le plus libre de tous',
      upgradeMessage: 'Il a appris de vous deux<>que la maison, c’est là où l’on nous attend.',
    },
  },
  CO: {
    0: {
      currentTitle: 'Bonjour, bonjour !<>Je peux encore grandir ?',
      upgradeTitle: 'Un petit Nubbit rayonnant est né',
      upgradeMessage: 'Il rit avant même de tenir debout.<>Impossible de ne pas rire avec lui.',
    },
    1: {
      currentTitle: 'Je n’attrape que vos genoux.<>Il me faut de plus grands bras !',
      upgradeTitle: 'BébéNub fait des câlins à tout',
      upgradeMessage: 'La chaise, la lampe, la plante.<>Et maintenant, c’est votre tour.',
    },
    2: {
      currentTitle: 'Je suis le plus fort ici.<>Vous me regardez grandir ?',
      upgradeTitle: 'MiniNub se débrouille seul',
      upgradeMessage: 'Le pull est à l’envers,<>mais le sourire est à l’endroit.',
    },
    3: {
      currentTitle: 'Tout le monde est mon ami !<>Je peux encore grandir.',
      upgradeTitle: 'PetitNub se fait des amis',
      upgradeMessage: 'Il a invité toute la rue<>et raconté toute votre histoire.',
    },
    4: {
      currentTitle: 'Gagné ! Enfin, on a eu du gâteau.<>Niveau suivant !',
      upgradeTitle: 'ÉcolierNub mène l’équipe',
      upgradeMessage: 'Personne ne reste sur le banc,<>et il y a du gâteau pour les deux camps.',
    },
    5: {
      currentTitle: 'Je peux y arriver.<>Vous croyez en moi, hein ?',
      upgradeTitle: 'AdoNub est amoureux',
      upgradeMessage: 'De la vie, de la pizza<>et un peu de vous deux.',
    },
    6: {
      currentTitle: 'Donnez-moi la main, vous deux.<>C’est parti !',
      upgradeTitle: 'JeuneNub porte vos bagages',
      upgradeMessage: 'Tous à la fois, et vous par-dessus.<>Il ne tangue presque pas.',
    },
    7: {
      upgradeTitle: 'Le grand Nubbit,<>le plus chaleureux',
      upgradeMessage: 'Il a appris de vous deux<>qu’un grand cœur a de la place pour tous.',
    },
  },
  CAB: {
    0: {
      currentTitle: 'J’ai rêvé d’un moi plus grand.<>On regarde ?',
      upgradeTitle: 'Un petit Nubbit rêveur est né',
      upgradeMessage: 'Il vous regarde, puis les étoiles,<>comme s’il vous connaissait déjà.',
    },
    1: {
      currentTitle: 'La lune m’a dit un secret.<>Il parle de grandir.',
      upgradeTitle: 'BébéNub parle à la lune',
      upgradeMessage: 'La lune ne répond pas.<>BébéNub affirme que si.',
    },
    2: {
      currentTitle: 'Le chat a mis ma chaussure.<>Je suis prêt.',
      upgradeTitle: 'MiniNub peint dans l’air',
      upgradeMessage: 'Vous ne voyez pas le tableau ?<>Vous êtes pourtant au milieu.',
    },
    3: {
      currentTitle: 'J’ai lu la dernière page d’abord.<>Elle dit : grandis !',
      upgradeTitle: 'PetitNub invente une langue',
      upgradeMessage: 'Elle a quarante mots pour « douillet »<>et un seul pour vous deux.',
    },
    4: {
      currentTitle: 'Deux et deux font « ensemble ».<>J’ai réussi ?',
      upgradeTitle: 'ÉcolierNub a ses propres réponses',
      upgradeMessage: 'La maîtresse y réfléchit<>et lui donne une étoile.',
    },
    5: {
      currentTitle: 'Je suis l’un et aussi l’autre.<>C’est permis ?',
      upgradeTitle: 'AdoNub se couche tard',
      upgradeMessage: 'Il a classé les étoiles par gentillesse.<>Les vôtres sont tout en haut.',
    },
    6: {
      currentTitle: 'Je connais la fin.<>Venez la voir quand même !',
      upgradeTitle: 'JeuneNub ouvre un petit théâtre',
      upgradeMessage: 'Deux places au premier rang, chaque soir.<>Ce soir, on joue votre histoire.',
    },
    7: {
      upgradeTitle: 'Le grand Nubbit,<>le plus sage de tous',
      upgradeMessage: 'Il a appris de vous deux<>que deux moitiés font tout un monde.',
    },
  },
};

/**
 * Exported as the default, unlike the named exports of the neighbouring texts, so an importer
 * picks its own name and must leave out the braces. The stage keys are numbers in the source but
 * strings at run time, so CA[3] and CA['3'] reach the same entry. The tracks are plain objects,
 * not arrays, and therefore have no length to count stages with.
 */
export default fr;
