/*
 * Carries the Spanish text of the home area: tab names, daily pebbles, rewarded ads, choosing the
 * Pairlo time, gifts, notification prompts and the pet's replies to a touch. Reward sizes and the
 * extended answer limit are taken from the rules module as the object is built, so the promises
 * shown follow those constants. Dates and the partner's name are left as placeholders for the
 * caller. The English module contributes only the type that the keys are checked against.
 */
import type { home as english } from '#/locales/en/home';
import { AD_PEBBLES, ADS_A_DAY, ANSWER_LIMITS, DAILY_PEBBLES } from '#/rules';

/**
 * `rewardAdListItemDescription` multiplies ads per day by pebbles per ad: with 3 ads of 10 pebbles
 * it would promise 30. The words beside such figures are fixed, though. "El doble" in `sp0315`
 * holds only while the ad bonus equals the day's gift, and "Sitio x2" only while
 * `rewardAnswerLimit` is twice the normal length, so changing a rule may mean rewording a button.
 * `ticketModeInitPopup` warns that no second ticket follows and must keep saying so before the
 * choice is confirmed. The gift popup spells out the way to the bag, ending in the label held by
 * `sp0801.storage` in the items text.
 */
export const home: typeof english = {
  /** Names that only screen readers say. */
  home: {
    tabHome: 'Inicio',
    tabQuestions: 'Preguntas',
    tabKinlog: 'Kinlog',
    outfits: 'Modelitos',
    ad: 'Publicidad',
    touchPet: 'Toca a vuestra mascota para jugar con ella',
  },
  att: {
    attTitle: 'Para que Pairlo siga siendo gratis',
    attBody:
      'Pairlo vive de los anuncios.\nSi permites el rastreo, irán más contigo,\ny os caerán piedrecitas gratis.',
  },
  reward: {
    rewardAdListItemTitle: '¡Piedrecitas GRATIS!',
    rewardAdListItemDescription: `¡Podéis ganar hasta ${ADS_A_DAY * AD_PEBBLES}!`,
    rewardCharging: 'Recargando',
    newsLoading: 'Cargando…',
    emptyNews: 'Ya casi…',
  },
  sp0301: {
    attendance1: '¡Mira lo que te traigo!\nSon las piedrecitas de hoy.',
    attendance2: '¡Ya estás aquí!\nTe esperan las piedrecitas de hoy.',
    attendance3: 'Te he guardado calentitas\nlas piedrecitas de hoy.',
  },
  sp0307: {
    headerTitle: 'Elegir la hora Pairlo',
    ticketModeHeaderTitle: 'Cambiar la hora Pairlo',
    ticketModeConfirm: '¿Hora Pairlo nueva?',
    ticketModeInitPopup:
      '¿Os habéis puesto de acuerdo\nen la nueva hora Pairlo?\n*No habrá otro vale para cambiarla. Después tampoco podremos cambiarla desde Pairlo, aunque nos escribáis.',
    ticketModeSameTime: 'Esta ya es vuestra hora Pairlo.',
    waitingQuestion: '¡Vuestras respuestas han cargado\nla batería del amor!',
    questionAlived: 'Ha llegado la pregunta del día.',
    requestAnswer: 'Responde y verás también la suya.',
    fork: 'Dar un toque',
    forkCharge: '📺 Más toques',
    nameDescription: 'Nubbit tendrá un nombre\ny su partida de nacimiento.',
    renameNameDescription: 'Os ayudo a cambiarle el nombre a Nubbit.',
    diaryItemDescription:
      'Abrid el diario de Nubbit.\nSi os sale varias veces la misma página,\n¡se convertirá en algo muy especial!',
    reviewTitle: '¿Disfrutáis de Pairlo,\n{{opponent}} y tú?',
    reviewPositiveDescription: 'Unas palabras bonitas en la tienda de apps\nnos alegrarían el día.',
    reviewNegativeTitle: 'Vaya… ¿Nos cuentas por qué?',
    reviewNegativeDescription: '¿Qué podemos hacer mejor?\nLo leemos todo.',
    feedbackButtonTitle: 'Os lo cuento',
    answerRewardedAdTitle: 'Más sitio para más amor',
    answerRewardedAdDescription: `Mira un anuncio y te cabrán\n${ANSWER_LIMITS.latin.rewardAnswerLimit} caracteres.`,
    answerRewardedAdRightButtonText: 'Sitio x2',
    specialObjetDescription: 'Llevaos todos los muebles\ny os espera una sorpresa.',
  },
  sp0315: {
    title: '¡Tenéis piedrecitas!',
    description: `Las piedrecitas son vuestras.\nPor unos segundos de anuncio\nos lleváis ${DAILY_PEBBLES} más.`,
    adButton: 'El doble',
    skip: 'Así está bien, gracias',
  },
  sp0317: {
    title: '¡Qué alegría verte otra vez!',
  },
  sp0318: {
    title: '¡Aún más piedrecitas!',
    description: 'Daos un capricho.\n¡Hasta mañana!',
    descriptionGold: 'Con Pairlo Gold os lleváis el doble.\n¡Seguid juntando!',
  },
  widgetAndroid: {
    memo_empty: 'Déjale una nota a tu pareja.',
  },
  broadItem: {
    itemAvailableTo: 'Recoger hasta {{endDate}}',
    sectionTitle: 'Regalos',
    popupTitle: '¡Regalo recogido!',
    popupDesc:
      'Ya está en vuestra mochila.\n*Inicio – Tú y yo (la cuarta pestaña de abajo) – Mochila',
    popupRightButton: 'Ir a la mochila',
    receiveItemButton: 'Recoger',
    giftGone: 'Ya está recogido. ¡Mirad en vuestra mochila!',
  },
  empty: {
    noComment: 'Aquí aún no ha hablado nadie.',
    noAlarm: 'Por ahora, nada nuevo.',
  },
  noti: {
    inciteListItem: 'Activa las notificaciones\ny no te perderás ninguna pregunta.',
    inciteBanner:
      '¡Tienes las notificaciones apagadas!\nActívalas y te enterarás de todo enseguida.',
    inciteMarketingAgreement:
      '¡Tienes las novedades y ofertas apagadas!\nActívalas y sabrás antes que nadie de eventos y descuentos.',
    inciteNightAgreement:
      'De noche, aquí no suena nada.\nActiva las novedades y ofertas también de noche.',
  },
  history: {
    sectionTitle: 'Lo último',
  },
  marketingConsent: {
    popupTitle: '¿Te podemos dar sorpresas?',
    popupDesc: 'Entérate antes que nadie de eventos,\nregalos y novedades para dos.',
    popupButton: 'Sí, quiero',
    popupTextButton: 'No, gracias',
    agreementEnable: 'Has aceptado recibir novedades y ofertas ({{todayDate}}).',
    agreementDisable: 'Ya no recibirás novedades ni ofertas ({{todayDate}}).',
  },
  homePetInteract: {
    textBoxDescription1: '¡Jiji, qué cosquillas!',
    textBoxDescription2: 'Me encanta cuando venís a verme.',
    textBoxDescription3: '¿Hoy ya os habéis dicho «te quiero»?',
  },
};
