import type { questions as english } from '#/locales/en/questions';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';

export const questions: typeof english = {
  blurBox: {
    blurDescription: '有一則回答在等你。\n寫下你的，就能打開。',
  },
  emotionDay: {
    kiss: '愛你，啾！',
    wink: '撒嬌中',
    question: '說不上來',
    sad: '好想哭',
    sigh: '心事重重',
    devil: '氣炸了',
    joke: '扮鬼臉',
    fresh: '超興奮',
    shame: '好害羞',
    disgust: '不太舒服',
    sulk: '哼！',
    angry: 'ABC*%#$?@&!!',
  },
  comment: {
    sending: '傳送中…',
    noConnection: '沒有連線',
  },
  gold: {
    onlyGold: 'Pairlo Gold 專屬',
  },
  invitation: {
    invitation: '去邀請',
  },
  question: {
    translateQuestion: '翻譯這個問題',
    translationInProgress: '翻譯中…',
    viewOriginalQuestion: '看原文',
  },
  quit: {
    quitAlertTitle: '離開 Pairlo',
    quitAlertBody: '這麼快就要走了嗎？',
    quitAlertConfirm: '先走囉',
    quitAlertCancel: '還沒',
  },
  review: {
    cheerUp: '很喜歡！',
  },
  sp0401: {
    questionCount: '第 {{question}} 個問題',
    emotionTitle: '今天心情如何？',
    confirmAnswerText: '要存下這個回答嗎？\n波比心情日記存了就不能改。',
    warningAnswerOver: '字數超過了喔。',
    backAlertSaveTitle: '真的要離開嗎？\n寫到一半的回答會存成草稿。',
    backAlertEditTitle: '真的要離開嗎？\n修改的內容不會儲存。',
    backAlertInputTitle: '真的要離開嗎？\n你的回答不會儲存。',
  },
  sp0403: {
    selectEmotionTitle: '先說說，今天心情如何？',
    warningDescription: '波比心情日記存了就不能改。',
  },
  sp0501: {
    emotionTitle: '我們的波比心情日記',
    answerWrite: '點這裡寫下回答。',
    opponentAnswerWrite: '另一半還在想。',
    qnaPlaceholder: '想到什麼，就寫什麼吧。',
    commentPlaceholder: '回答之後就能看留言。',
  },
  sp0505: {
    commentDeleteTitle: '要刪除這則留言嗎？',
    commentPlaceholder: '留個言吧…',
  },
  bookmark: {
    mine: '收藏的問題',
    listTopDescription: '這些收藏只有{{nickname}}自己看得到。',
    snackbar: '這個問題，好好收藏起來了 💌',
    emptyPage: '有沒有哪個問題，\n你想好好收藏？',
    limitTitle: '收藏滿了',
    limitDesc: `最多可以收藏 ${BOOKMARK_MAX_LIMIT_COUNT} 個問題。`,
  },
};
