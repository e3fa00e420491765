/*
 * Supplies the Japanese texts shared across the app: buttons, errors, notices, invitations, times
 * and profile fields. Two sources are fixed when the module loads, the support address for "ja"
 * and the number of pebbles for an ad. The rest is filled in at each lookup. The type import ties
 * the keys to the English ones, while the other two imports are needed at run time.
 */
import type { common as english } from '#/locales/en/common';
import { supportMail } from '#/locales/supportMail';
import { AD_PEBBLES } from '#/rules';

/**
 * Counted texts need one form only, as the counter stays the same: a `time` of 1 gives "1分前" and 5
 * gives "5分前". Names get "さん" from the text and blood types get "型", so callers pass "Mina" or "A"
 * without them. `bookmarkNetworkIssueDesc` quotes the label in `contact`, and the two have to be
 * reworded together. `noEmailBody` spells out a path through the fourth tab at the bottom, which
 * goes stale if the tabs are reordered. It also builds the address with the same call as `email`,
 * so both show the same one.
 */
export const common: typeof english = {
  app: {
    goToStore: 'ストアへ',
  },
  common: {
    confirm: 'OK',
    cancel: 'キャンセル',
    close: '閉じる',
    delete: '削除',
    link: 'くわしく見る',
    doLater: 'あとで',
    finish: '完了',
    next: '次へ',
    save: '保存',
    exit: 'やめる',
    stay: '続ける',
    back: '戻る',
    edit: '編集',
    email: supportMail('ja'),
    pairlo: 'ペアロ',
    previous: '前へ',
    gem: 'ルビー',
    pebble: '小石',
    contact: 'ペアロに相談',
    setting: '設定',
  },
  errors: {
    oops: 'あれれ',
    wrongCodeTitle: 'コードが合いません',
    postAnswerErrorTitle: '答えを保存できませんでした 😭',
    postAnswerErrorBody:
      '少し調子が悪いみたいです。\n何度も続くときは、質問リストを\nいちばん上から引き下げてください。\n答えは下書きに残しておきます。',
    undefinedError: 'うまくいきませんでした。',
    commonErrorTitle: '通信環境を確認するか、\nアプリを開き直してください',
    commonErrorDesc: 'ちょっとつまずいて、\n画面を読み込めませんでした。',
    reload: '開き直す',
    invalidToken: 'ほかの端末でログインがありました。\nペアロは一度に1台でしか使えません。',
    petMealAdIncompleteTitle:
      '広告が途中で終わってしまいました。\nもう一度[ごはん]を押してください。',
    bookmarkNetworkIssueDesc:
      '今は質問をとっておけません。\n数分たってもできないときは、\n[ペアロに相談]から教えてください。',
    bookmarkNetworkIssueTitle: '少し待ってから、もう一度',
  },
  notice: {
    noticeDetail: 'もっと見る',
    noticeCheck: 'ペアロのお知らせを見る',
  },
  share: {
    defaultTitle: 'ペアロ、毎日すこしずつ近くなる',
    invitationTitle: 'パートナーをペアロに招待',
    invitationMessage:
      '{{nickname}}さんから、ふたりだけのペアロへの招待です。\nリンクを開くと、すぐに始められます。\nカップルコード：{{code}}\n{{link}}',
  },
  snackbar: {
    go: '見にいく',
    coupleCodeCopyBody: 'コードをコピーしました。\nパートナーに送ってください！',
    forkTitle: 'つんつん！ 🤨👉🏻👉🏻',
    forkResponse: '{{opponent}}さんをつんつんしました。',
    increaseAnswerLimit: '{{limit}}文字まで書けるようになりました。',
    copyInfoBody: '{{myName}}さんの情報をコピーしました！',
    alarmNoPartner: 'パートナー',
  },
  sp0316: {
    title: `おまけの小石が${AD_PEBBLES}個届きました`,
    description: '小石は、いろいろなことに使えます。\nホーム左上の小石をタップしてみてください！',
    confirm: 'OK',
  },
  time: {
    now: 'たったいま',
    minutesAgo: '{{time}}分前',
    hoursAgo: '{{time}}時間前',
    daysAgo: '{{time}}日前',
  },
  trouble: {
    noConnection: '今はペアロにつながりません。\n通信環境を確認して、もう一度お試しください。',
    timeTaken: 'この時間はもう満席か、\nパートナーがひと足先に決めたところです。',
    gone: 'もう削除されています。',
    paidTwice:
      'パートナーがひと足先に購入していました。\nお支払いの分は、ルビー{{amount}}個としてポケットに入っています。',
    named: 'パートナーがひと足先に名前をつけました。',
    fullStorage: 'スマホの空き容量が足りません。\n少し空けて、もう一度お試しください。',
  },
  user: {
    nickname: '呼び名',
    birthday: '誕生日',
    pickBloodType: '血液型は何型ですか？',
    bloodTypeTitle: '血液型',
    bloodType: '{{type}}型',
    codeInput: 'カップルコード',
    noPartner: 'パートナー',
    noEmailTitle: 'メールが設定されていません',
    noEmailBody: `${supportMail('ja')}へ、\nペアロ情報を貼りつけてメールを送ってください。\n[ホーム - ふたり（いちばん下の4番目のタブ） - ペアロ情報 - ペアロ情報をコピー]`,
  },
  version: {
    versionUpdateTitle: '新しいバージョンがあります',
    versionUpdateBody: 'バージョン{{version}}への更新が必要です。\n今すぐ更新しますか？',
  },
  codepush: {
    buttonText: '更新する',
    title: 'ペアロが新しくなりました',
    desc: '続けて使うには更新が必要です。\nすぐに終わります。',
    updateProgress: 'ペアロがおめかししています',
    subDesc: 'ナビットといっしょに、\nおたがいをもっと知りましょう！',
  },
};
