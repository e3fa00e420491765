/*
 * Carries the Spanish wording for the pet: touching it, naming and renaming it, its sleep inside a
 * stone, and feeding it. Most of it is fixed text, but the naming hint takes its length limit from
 * the shared rules when the module loads. Other changing values remain as double-brace
 * placeholders inside the strings, so they can differ each time a text is shown.
 */
import type { pet as english } from '#/locales/en/pet';
import { PET_NAME_LIMIT } from '#/rules';

/**
 * The hint in sp0309 builds in PET_NAME_LIMIT, while the error beside it expects the maximum as
 * letters; both need the same number or the screen contradicts itself. With 8 in both, they read
 * "8 caracteres como mucho" and "De 1 a 8 caracteres". The suffix is added for the user, so typing
 * "Lu" gives "LuNub", and the placeholder must stay directly against "Nub". Keys ending in Name,
 * Rename and FirstRename separate the first naming from later ones; some share the same wording
 * today but remain separate keys because the type asks for both. In petMeal, fail, success and
 * jackpot are three distinct outcomes, and only the jackpot text hands over pebbles.
 */
export const pet: typeof english = {
  sp0308: {
    touchDescription: '¡Toca a Nubbit y crecerá!',
  },
  sp0309: {
    description: `${PET_NAME_LIMIT} caracteres como mucho.\n«Nub» se añade solo.`,
    error: 'De 1 a {{letters}} caracteres, por favor',
    button: '¡Así se llamará!',
    placeholder: 'Huevo',
    nickname: 'Nub',
  },
  sp0310: {
    title: '¡Hola, soy Pobby!\nNubbit aún no tiene nombre.',
    titleName: '¿Pongo {{petName}}Nub\nen su partida de nacimiento?',
    titleRename: '¿Nubbit se llamará\n{{petName}}Nub desde ahora?',
    titleFirstRename:
      '¡Hola, soy Pobby!\nYo le cambio el nombre a Nubbit.\n¿{{petName}}Nub estrena uno?',
    subtext: '¿Os habéis puesto de acuerdo en uno?',
    subtextName: 'Parece que a {{petName}}Nub también le gusta.',
    subtextRename: 'Parece que a {{petName}}Nub también le gusta.',
    subtextFirstRename: '¿Os habéis puesto de acuerdo en el nuevo?',
    buttonCancel: 'Todavía no',
    buttonCancelName: 'Cancelar',
    buttonRegisterName: '¡Sí, eso es!',
    buttonRegisterRename: '¡Sí, eso es!',
  },
  sp0311: {
    titleName: '¡Ya tiene partida de nacimiento!',
    titleRename: '¡Nubbit estrena nombre!',
    subtextName: 'Dadle mucho cariño a {{petName}}Nub.\n¡Hasta pronto!',
    subtextRename: 'Dadle mucho cariño a {{petName}}Nub.\n¡Hasta pronto!',
  },
  dormant: {
    description1: 'Zzz… cinco minutitos más…',
    description2: 'He soñado con una pregunta…',
    description3: 'Sin vuestras risas, qué silencio…',
    tutorialTitle: '[Última hora] ¡Nubbit, de piedra!',
    tutorialDescription:
      'Si pasa mucho tiempo sin preguntas nuevas,\n¡Nubbit se convierte en una piedrecita!',
    petUnlockTitle: '¡Por fin libre!',
    petUnlockDescription:
      'Ahí dentro estaba todo muy oscuro.\n¡Vamos a responder muchas preguntas!',
    unlockSubtext: 'Toca aquí para abrirla.',
    unlockAvailableTitle: '¡Ya podéis liberar a Nubbit! 🪨🔨',
    unlockAvailableDesc: 'Hay una pregunta nueva. ¡Corred a despertarlo!',
    dormantTriggerStartTitle: 'Nubbit se ha quedado de piedra…',
    dormantTriggerStartDesc: 'Solo una pregunta nueva puede despertarlo.',
    dormantTriggerReminderTitle: 'Toc, toc…',
    dormantTriggerReminderDesc: 'Nubbit sigue esperando dentro de su piedra.',
    dormantTriggerLastTitle: 'El último toc, toc de Nubbit',
    dormantTriggerLastDesc: 'Me echo a dormir. Despertadme cuando queráis.',
  },
  petMeal: {
    feed: 'Dar de comer a Nubbit',
    tutorialTitle: 'Así come Nubbit',
    tutorialDescription:
      'Para la comida con el botón.\nSi a Nubbit le gusta, ¡hay piedrecitas!\n*Los detalles y las probabilidades están en [Saber más].',
    failTitle: 'Mmm… hoy no.',
    failDescription: 'A Nubbit no le ha convencido.',
    successTitle: '¡Ñam, ñam!',
    successDescription: 'Nubbit se lo ha comido todo y da las gracias.',
    jackpotTitle: '¡El mejor plato del mundo!',
    jackpotDescription: '¡Es el favorito de Nubbit!\nToma, un buen puñado de piedrecitas.',
    oneMore: 'Otra vez',
    goldDescription: '*Con Pairlo Gold me das de comer sin anuncios.',
    skip: 'Otro día seguimos',
    notAvailable: 'Ya no me cabe más',
    unsupportedOSTitle: 'Aquí no se puede dar de comer.',
    unsupportedOSDescription:
      'El sistema de tu móvil es demasiado antiguo. Actualízalo, por favor.',
  },
};
