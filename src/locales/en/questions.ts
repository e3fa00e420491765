import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';

export const questions = {
  blurBox: {
    blurDescription: 'An answer is waiting for you.\nWrite yours to open it.',
  },
  emotionDay: {
    kiss: 'Love you, muah!',
    wink: 'Puppy eyes',
    question: "I don't know how I feel",
    sad: 'I want to cry',
    sigh: 'Full of worries',
    devil: 'Super mad',
    joke: ':P :P',
    fresh: 'Thrilled',
    shame: 'Ooh la la',
    disgust: "I don't feel too good",
    sulk: 'Hmph',
    angry: 'ABC*%#$?@&!!',
  },
  comment: {
    sending: 'Sending…',
    noConnection: 'No connection',
  },
  gold: {
    onlyGold: 'Only for Pairlo Gold',
  },
  invitation: {
    invitation: 'Invite',
  },
  question: {
    translateQuestion: 'Translate this question',
    translationInProgress: 'Translating…',
    viewOriginalQuestion: 'View Original Text',
  },
  quit: {
    quitAlertTitle: 'Exit from Pairlo',
    quitAlertBody: 'Are you sure you want to exit Pairlo?',
    quitAlertConfirm: 'Yes',
    quitAlertCancel: 'No',
  },
  review: {
    cheerUp: 'Show us support!',
  },
  sp0401: {
    questionCount: 'Question #{{question}}',
    emotionTitle: 'How do you feel today?',
    confirmAnswerText:
      "Will you save your answer?\nYou can't edit Today's Emoji Diary after saving.",
    warningAnswerOver: 'Please check the character limit.',
    backAlertSaveTitle: 'Do you really want to go back?\nDraft will be saved. ',
    backAlertEditTitle: 'Do you really want to go back?\nAny changes will not be saved.',
    backAlertInputTitle: 'Do you really want to go back?\nYour answer will not be saved. ',
  },
  sp0403: {
    selectEmotionTitle: 'First, tell us how you feel today.',
    warningDescription: "Pobby's Emoji Diary cannot be edited.",
  },
  sp0501: {
    emotionTitle: 'Our Pobby Diary',
    answerWrite: 'Tap here to answer.',
    opponentAnswerWrite: "Your partner hasn't answered yet.",
    qnaPlaceholder: 'Please write your answer.',
    commentPlaceholder: 'You must answer to view the comments.',
  },
  sp0505: {
    commentDeleteTitle: 'Do you want to delete this comment?',
    commentPlaceholder: 'Leave Comment...',
  },
  bookmark: {
    mine: 'Saved questions',
    listTopDescription: 'Only {{nickname}} can check the saved question.',
    snackbar: 'I cherish this precious question 💌',
    emptyPage: 'Do you have a precious question \nyou want to save?',
    limitTitle: 'No more can be added.',
    limitDesc: `You can save up to ${BOOKMARK_MAX_LIMIT_COUNT} questions.`,
  },
};
