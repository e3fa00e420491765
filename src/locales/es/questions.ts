/*
 * Gives the Spanish wording for answering the daily question: picking a mood, writing, commenting,
 * saving favourites and leaving. The texts support one rule of the exchange, that a partner's
 * answer and the comments open up once you have written your own. The bookmark limit is read from
 * the shared rules at load time, so the sentence about it follows that constant without a
 * translation edit.
 */
import type { questions as english } from '#/locales/en/questions';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';

/**
 * The keys in emotionDay identify moods and the values are loose labels, not translations of the
 * keys, so a label can change freely but a key cannot. The three backAlert titles in sp0401 make
 * different promises: Save says the draft is kept, Edit says changes are lost, and Input says the
 * answer is lost. Showing the wrong one would mislead someone about their text. Both
 * confirmAnswerText and the sp0403 warning say the mood cannot be changed later, so they should
 * stay in agreement. The hash sign in questionCount is ordinary text: question 12 reads "Pregunta
 * #12".
 */
export const questions: typeof english = {
  blurBox: {
    blurDescription: 'Aquí te espera una respuesta.\nEscribe la tuya y se abrirá.',
  },
  emotionDay: {
    kiss: '¡Te quiero, muac!',
    wink: 'Ojitos de cachorro',
    question: 'No sé ni cómo estoy',
    sad: 'Tengo ganas de llorar',
    sigh: 'Mil cosas en la cabeza',
    devil: 'Estoy que echo humo',
    joke: ':P :P',
    fresh: '¡Qué ilusión!',
    shame: 'Uy, uy, uy…',
    disgust: 'No me encuentro muy bien',
    sulk: '¡Hum!',
    angry: 'ABC*%#$?@&!!',
  },
  comment: {
    sending: 'Enviando…',
    noConnection: 'Sin conexión',
  },
  gold: {
    onlyGold: 'Con Pairlo Gold',
  },
  invitation: {
    invitation: 'Invitar',
  },
  question: {
    translateQuestion: 'Traducir la pregunta',
    translationInProgress: 'Traduciendo…',
    viewOriginalQuestion: 'Ver el original',
  },
  quit: {
    quitAlertTitle: 'Salir de Pairlo',
    quitAlertBody: '¿De verdad te vas ya?',
    quitAlertConfirm: 'Sí',
    quitAlertCancel: 'No',
  },
  review: {
    cheerUp: '¡Claro que sí!',
  },
  sp0401: {
    questionCount: 'Pregunta #{{question}}',
    emotionTitle: '¿Cómo te sientes hoy?',
    confirmAnswerText:
      '¿Guardas así tu respuesta?\nTu emoción en el diario de Pobby\nya no se podrá cambiar.',
    warningAnswerOver: 'Te ha quedado un poco larga.',
    backAlertSaveTitle: '¿Seguro que quieres salir?\nTu borrador se guarda.',
    backAlertEditTitle: '¿Seguro que quieres salir?\nLos cambios no se guardarán.',
    backAlertInputTitle: '¿Seguro que quieres salir?\nTu respuesta no se guardará.',
  },
  sp0403: {
    selectEmotionTitle: 'Antes de nada, ¿cómo estás hoy?',
    warningDescription: 'En el diario de Pobby no se puede tachar.',
  },
  sp0501: {
    emotionTitle: 'Nuestro diario de Pobby',
    answerWrite: 'Toca aquí para responder.',
    opponentAnswerWrite: 'Tu pareja se lo está pensando.',
    qnaPlaceholder: '¿Qué respondes?',
    commentPlaceholder: 'Responde y verás los comentarios.',
  },
  sp0505: {
    commentDeleteTitle: '¿Quieres borrar este comentario?',
    commentPlaceholder: 'Escribe un comentario…',
  },
  bookmark: {
    mine: 'Preguntas guardadas',
    listTopDescription: 'Preguntas solo para {{nickname}}',
    snackbar: 'Esta pregunta me la guardo 💌',
    emptyPage: '¿Hay alguna pregunta\nque quieras guardar?',
    limitTitle: 'Aquí ya no caben más',
    limitDesc: `Puedes guardar hasta ${BOOKMARK_MAX_LIMIT_COUNT} preguntas.`,
  },
};
