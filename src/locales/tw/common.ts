import type { common as english } from '#/locales/en/common';
import { supportMail } from '#/locales/supportMail';
import { AD_PEBBLES } from '#/rules';

export const common: typeof english = {
  app: {
    goToStore: '前往更新',
  },
  common: {
    confirm: '確定',
    cancel: '取消',
    close: '關閉',
    delete: '刪除',
    link: '了解更多',
    doLater: '之後再說',
    finish: '完成',
    next: '下一步',
    save: '儲存',
    exit: '離開',
    stay: '繼續寫',
    back: '返回',
    edit: '編輯',
    email: supportMail('tw'),
    pairlo: 'Pairlo',
    previous: '上一步',
    gem: '紅寶石',
    pebble: '小石頭',
    contact: '聯絡 Pairlo',
    setting: '設定',
  },
  errors: {
    oops: '哎呀',
    wrongCodeTitle: '配對碼不太對',
    postAnswerErrorTitle: '回答沒有存成功 😭',
    postAnswerErrorBody:
      '剛剛出了點狀況。\n如果一直這樣，請到問題列表的最上面往下拉一下。\n你的回答會先存成草稿。',
    undefinedError: '出了點狀況，等一下再試試。',
    commonErrorTitle: '檢查一下網路，\n或重新打開 Pairlo 看看',
    commonErrorDesc: '剛剛出了點狀況，\n這個畫面沒有載入成功。',
    reload: '重新打開',
    invalidToken: '你的帳號在另一台裝置登入了。\nPairlo 一次只能在一台裝置上使用。',
    petMealAdIncompleteTitle: '廣告還沒播完就結束了。\n請再按一次 [餵食]。',
    bookmarkNetworkIssueDesc:
      '現在暫時沒辦法收藏。如果過幾分鐘還是不行，請到 [聯絡 Pairlo] 告訴我們。',
    bookmarkNetworkIssueTitle: '請等一下再試',
  },
  notice: {
    noticeDetail: '看更多',
    noticeCheck: '看看最新消息',
  },
  share: {
    defaultTitle: 'Pairlo，每天多懂你一點',
    invitationTitle: '邀請另一半來 Pairlo',
    invitationMessage:
      '{{nickname}}在 Pairlo 等你！\n點開連結，兩個人就能開始。\n配對碼：{{code}}\n{{link}}',
  },
  snackbar: {
    go: '去看看',
    coupleCodeCopyBody: '配對碼複製好了，\n傳給另一半吧！',
    forkTitle: '戳戳！🤨👉🏻👉🏻',
    forkResponse: '你戳了{{opponent}}一下。',
    increaseAnswerLimit: '現在可以寫到 {{limit}} 個字了。',
    copyInfoBody: '{{myName}}的 Pairlo 資訊複製好了！',
    alarmNoPartner: '另一半',
  },
  sp0316: {
    title: `又多了 ${AD_PEBBLES} 顆小石頭`,
    description: '小石頭的用處可多了，\n點點首頁左上角的小石頭吧！',
    confirm: '收下',
  },
  time: {
    now: '剛剛',
    minutesAgo: '{{time}} 分鐘前',
    hoursAgo: '{{time}} 小時前',
    daysAgo: '{{time}} 天前',
  },
  trouble: {
    noConnection: '現在連不上 Pairlo，檢查一下網路再試試吧。',
    timeTaken: '這個時間剛好額滿，或是另一半已經先選好了。',
    gone: '這個已經刪除了。',
    paidTwice: '另一半早了一步。你付的錢換成 {{amount}} 顆紅寶石，放在百寶袋裡了。',
    named: '另一半已經先幫牠取好名字了。',
    fullStorage: '手機空間滿了，清出一點位置再試試吧。',
  },
  user: {
    nickname: '暱稱',
    birthday: '生日',
    pickBloodType: '你是什麼血型？',
    bloodTypeTitle: '血型',
    bloodType: '{{type}} 型',
    codeInput: '輸入配對碼',
    noPartner: '另一半',
    noEmailTitle: '手機裡還沒有設定信箱',
    noEmailBody: `請把 Pairlo 資訊貼進信裡，\n寄到 ${supportMail('tw')}\n[首頁 - 我們倆（最下面第四個分頁）- 我的 Pairlo 資訊 - 複製我的 Pairlo 資訊]`,
  },
  version: {
    versionUpdateTitle: '新版本來了',
    versionUpdateBody: '需要更新到 {{version}} 版。\n現在就更新嗎？',
  },
  codepush: {
    buttonText: '更新',
    title: 'Pairlo 有更新',
    desc: '更新之後才能繼續使用，\n一下下就好。',
    updateProgress: 'Pairlo 更新中…',
    subDesc: '和納比一起，多懂另一半一點！',
  },
};
