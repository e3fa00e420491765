/*
 * Carries the German texts for reading and answering the daily question: moods, comments,
 * translation, saved questions and the prompts on leaving. The bookmark limit is the single value
 * taken from the rules, and it is written into its sentence at load time. Question number and
 * nickname remain placeholders, since they change with what is on screen.
 */
import type { questions as english } from '#/locales/en/questions';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';

/**
 * The three `backAlert...` titles ask the same thing but promise different outcomes: `Save` keeps
 * the draft, `Edit` loses the changes and `Input` does not store the answer. Picking the wrong one
 * would mislead the user about their text. That a mood cannot be changed later is said in both
 * `sp0401.confirmAnswerText` and `sp0403.warningDescription`, so a new rule means editing both.
 * `limitDesc` states the maximum itself: with a limit of 50 it reads "bis zu 50 Fragen". The
 * symbols in `emotionDay.angry` are plain text and contain no placeholder.
 */
export const questions: typeof english = {
  blurBox: {
    blurDescription: 'Hier wartet eine Antwort auf dich.\nSchreib deine, dann geht sie auf.',
  },
  emotionDay: {
    kiss: 'Hab dich lieb, Schmatz!',
    wink: 'Hundeblick',
    question: 'Weiß selbst nicht, was los ist',
    sad: 'Zum Heulen',
    sigh: 'Den Kopf voller Sorgen',
    devil: 'Stinksauer',
    joke: ':P :P',
    fresh: 'Voller Vorfreude',
    shame: 'Oh là là',
    disgust: 'Mir ist nicht so gut',
    sulk: 'Hmpf',
    angry: 'ABC*%#$?@&!!',
  },
  comment: {
    sending: 'Wird gesendet …',
    noConnection: 'Keine Verbindung',
  },
  gold: {
    onlyGold: 'Mit Pairlo Gold',
  },
  invitation: {
    invitation: 'Einladen',
  },
  question: {
    translateQuestion: 'Frage übersetzen',
    translationInProgress: 'Wird übersetzt …',
    viewOriginalQuestion: 'Original zeigen',
  },
  quit: {
    quitAlertTitle: 'Pairlo verlassen',
    quitAlertBody: 'Möchtest du wirklich schon gehen?',
    quitAlertConfirm: 'Ja',
    quitAlertCancel: 'Nein',
  },
  review: {
    cheerUp: 'Ja, sehr!',
  },
  sp0401: {
    questionCount: 'Frage #{{question}}',
    emotionTitle: 'Wie fühlst du dich heute?',
    confirmAnswerText:
      'Soll deine Antwort so bleiben?\nDein Gefühl im Pobby-Tagebuch\nkannst du danach nicht mehr ändern.',
    warningAnswerOver: 'Das ist ein bisschen zu lang.',
    backAlertSaveTitle: 'Möchtest du wirklich zurück?\nDein Entwurf bleibt erhalten.',
    backAlertEditTitle: 'Möchtest du wirklich zurück?\nDeine Änderungen gehen verloren.',
    backAlertInputTitle: 'Möchtest du wirklich zurück?\nDeine Antwort wird nicht gespeichert.',
  },
  sp0403: {
    selectEmotionTitle: 'Erst einmal: Wie geht es dir?',
    warningDescription: 'Im Pobby-Tagebuch lässt sich das später nicht ändern.',
  },
  sp0501: {
    emotionTitle: 'Unser Pobby-Tagebuch',
    answerWrite: 'Tipp hier, um zu antworten.',
    opponentAnswerWrite: 'Dein Schatz überlegt noch.',
    qnaPlaceholder: 'Was antwortest du?',
    commentPlaceholder: 'Antworte, dann siehst du die Kommentare.',
  },
  sp0505: {
    commentDeleteTitle: 'Möchtest du diesen Kommentar löschen?',
    commentPlaceholder: 'Schreib etwas dazu …',
  },
  bookmark: {
    mine: 'Aufgehobene Fragen',
    listTopDescription: 'Diese Fragen sieht nur {{nickname}}.',
    snackbar: 'Diese Frage hebe ich gut auf 💌',
    emptyPage: 'Gibt es eine Frage,\ndie du aufheben möchtest?',
    limitTitle: 'Mehr passt hier nicht hinein.',
    limitDesc: `Du kannst bis zu ${BOOKMARK_MAX_LIMIT_COUNT} Fragen aufheben.`,
  },
};
