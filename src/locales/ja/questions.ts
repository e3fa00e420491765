/*
 * Supplies the Japanese text for answering questions, picking a mood, commenting and bookmarking.
 * Nearly all of it is fixed strings, but the bookmark limit is read from the shared rules when the
 * module loads, so the number in the message follows the rule without a translator touching it.
 */
import type { questions as english } from '#/locales/en/questions';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';

/**
 * The three back alerts in sp0401 promise different outcomes: the Save one keeps a draft, the Edit
 * one drops the changes, and the Input one drops the answer, so they are not interchangeable.
 * limitDesc is a template literal, while texts with double braces keep their placeholder for the
 * caller: a limit of 50 would already read 50個 here, but {{nickname}} is still unfilled.
 */
export const questions: typeof english = {
  blurBox: {
    blurDescription: '答えが待っています。\n自分の答えを書くと開きます。',
  },
  emotionDay: {
    kiss: '大好き、ちゅっ',
    wink: 'うるうる',
    question: '自分でもわからない',
    sad: '泣きたい',
    sigh: '心配ごとだらけ',
    devil: 'かんかんに怒ってる',
    joke: 'べーっ',
    fresh: 'わくわく',
    shame: 'あらまあ',
    disgust: '調子がよくない',
    sulk: 'ふんっ',
    angry: 'ABC*%#$?@&!!',
  },
  comment: {
    sending: '送信しています…',
    noConnection: 'つながりません',
  },
  gold: {
    onlyGold: 'ペアロゴールド',
  },
  invitation: {
    invitation: '招待する',
  },
  question: {
    translateQuestion: '質問を翻訳する',
    translationInProgress: '翻訳しています…',
    viewOriginalQuestion: '原文を見る',
  },
  quit: {
    quitAlertTitle: 'ペアロを閉じる',
    quitAlertBody: 'もうお帰りですか？',
    quitAlertConfirm: 'はい',
    quitAlertCancel: 'いいえ',
  },
  review: {
    cheerUp: 'はい、とても！',
  },
  sp0401: {
    questionCount: '{{question}}番目の質問',
    emotionTitle: '今日の気分は？',
    confirmAnswerText: 'この答えを保存しますか？\nポビーのきもち日記は、\nあとから変えられません。',
    warningAnswerOver: '少し長いようです。',
    backAlertSaveTitle: 'ここでやめますか？\n書きかけの答えは下書きに残します。',
    backAlertEditTitle: 'ここでやめますか？\n直したところは保存されません。',
    backAlertInputTitle: 'ここでやめますか？\n答えは保存されません。',
  },
  sp0403: {
    selectEmotionTitle: 'まず、今日の気分は？',
    warningDescription: 'ポビーのきもち日記は、あとから変えられません。',
  },
  sp0501: {
    emotionTitle: 'ふたりのきもち日記',
    answerWrite: 'ここをタップして答えてください。',
    opponentAnswerWrite: 'パートナーはまだ考え中です。',
    qnaPlaceholder: 'どんな答えが浮かびましたか？',
    commentPlaceholder: '答えると、コメントが見られます。\n',
  },
  sp0505: {
    commentDeleteTitle: 'このコメントを削除しますか？',
    commentPlaceholder: 'コメントを書く…',
  },
  bookmark: {
    mine: 'とっておいた質問',
    listTopDescription: '{{nickname}}さんだけが見られる質問です。',
    snackbar: 'この質問、大切にとっておきます 💌',
    emptyPage: 'とっておきたい質問は\nありますか？',
    limitTitle: 'もういっぱいです',
    limitDesc: `とっておける質問は${BOOKMARK_MAX_LIMIT_COUNT}個までです。`,
  },
};
