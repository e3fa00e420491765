/*
 * Provides the French texts around a question: answering it, choosing a feeling, commenting, and
 * keeping it for later. The bookmark limit is read from the rules at load, so the sentence about a
 * full list follows the constant. The other changing parts, such as the question's number and the
 * nickname, are filled in at lookup.
 */
import type { questions as english } from '#/locales/en/questions';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';

/**
 * The captions in `emotionDay` are free renderings of a mood, so the key and not the wording says
 * which feeling is meant. The signs in `angry` come out as they stand, because i18next reacts to
 * "{{" and "$t(" and not to a lone "$". The three `backAlert` titles in `sp0401` promise different
 * things: a draft is kept, while edits and a typed answer are lost. Swapping them would mislead
 * someone about to leave. The curly apostrophes also matter to the code, as a straight one would
 * end its string.
 */
export const questions: typeof english = {
  blurBox: {
    blurDescription: 'Une réponse t’attend ici.\nÉcris la tienne pour l’ouvrir.',
  },
  emotionDay: {
    kiss: 'Je t’aime, smack !',
    wink: 'Yeux de chien battu',
    question: 'Je ne sais pas où j’en suis',
    sad: 'Envie de pleurer',
    sigh: 'La tête pleine de soucis',
    devil: 'Je vois rouge',
    joke: ':P :P',
    fresh: 'Trop hâte !',
    shame: 'Oh là là…',
    disgust: 'Pas dans mon assiette',
    sulk: 'Pfff…',
    angry: 'ABC*%#$?@&!!',
  },
  comment: {
    sending: 'Envoi en cours…',
    noConnection: 'Pas de connexion',
  },
  gold: {
    onlyGold: 'Avec Pairlo Gold',
  },
  invitation: {
    invitation: 'Inviter',
  },
  question: {
    translateQuestion: 'Traduire la question',
    translationInProgress: 'Traduction en cours…',
    viewOriginalQuestion: 'Voir l’original',
  },
  quit: {
    quitAlertTitle: 'Quitter Pairlo',
    quitAlertBody: 'Tu pars déjà ?',
    quitAlertConfirm: 'Oui',
    quitAlertCancel: 'Non',
  },
  review: {
    cheerUp: 'Oui, beaucoup !',
  },
  sp0401: {
    questionCount: 'Question #{{question}}',
    emotionTitle: 'Comment te sens-tu aujourd’hui ?',
    confirmAnswerText:
      'Tu enregistres ta réponse ?\nDans le journal de Pobby,\nton émotion ne pourra plus changer.',
    warningAnswerOver: 'C’est un peu trop long.',
    backAlertSaveTitle: 'Quitter cette page ?\nTon brouillon sera gardé.',
    backAlertEditTitle: 'Quitter cette page ?\nTes modifications ne seront pas enregistrées.',
    backAlertInputTitle: 'Quitter cette page ?\nTa réponse ne sera pas enregistrée.',
  },
  sp0403: {
    selectEmotionTitle: 'D’abord, comment ça va ?',
    warningDescription: 'Dans le journal de Pobby, on ne rature pas.',
  },
  sp0501: {
    emotionTitle: 'Notre journal de Pobby',
    answerWrite: 'Touche ici pour répondre.',
    opponentAnswerWrite: 'Ta moitié réfléchit encore.',
    qnaPlaceholder: 'Qu’as-tu envie de répondre ?',
    commentPlaceholder: 'Réponds pour voir les commentaires.',
  },
  sp0505: {
    commentDeleteTitle: 'Supprimer ce commentaire ?',
    commentPlaceholder: 'Écris un commentaire…',
  },
  bookmark: {
    mine: 'Questions gardées',
    listTopDescription: 'Rien que pour {{nickname}}',
    snackbar: 'Cette question, je la garde 💌',
    emptyPage: 'Y a-t-il une question\nque tu aimerais garder ?',
    limitTitle: 'Il n’y a plus de place',
    limitDesc: `Tu peux garder jusqu’à ${BOOKMARK_MAX_LIMIT_COUNT} questions.`,
  },
};
