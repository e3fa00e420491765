/*
 * Provides the Japanese texts of the home page and what opens from it: daily pebbles, ads, the
 * question hour, gifts, notifications and marketing consent. Amounts that depend on the rules are
 * worked out once at load, so the sentences follow the constants without a caller passing them.
 * Names and dates are filled in at lookup, and a date appears just as the caller formatted it.
 */
import type { home as english } from '#/locales/en/home';
import { AD_PEBBLES, ADS_A_DAY, ANSWER_LIMITS, DAILY_PEBBLES } from '#/rules';

/**
 * `rewardAdListItemDescription` multiplies ads by pebbles: 3 ads of 5 pebbles would read "最大15個".
 * Some texts say "2倍" in fixed words beside a number from the rules, and the two have to agree. In
 * `sp0315`, the ad brings `DAILY_PEBBLES` more, which is double only if the gift itself was that
 * many. In `sp0307`, `rewardAnswerLimit` has to be twice the usual limit for the button to be
 * true. The popup in `broadItem` describes the way to the pocket by the fourth tab, so it depends
 * on the order of the tabs.
 */
export const home: typeof english = {
  home: {
    tabHome: 'ホーム',
    tabQuestions: '質問',
    tabKinlog: 'キンログ',
    outfits: 'お洋服',
    ad: '広告',
    touchPet: 'ペットにタッチして遊ぼう',
  },
  att: {
    attTitle: 'ペアロを、これからも無料で',
    attBody:
      '広告のおかげで、ペアロは無料です。\nトラッキングを許可すると、\n自分に合う広告になって、小石ももらえます。',
  },
  reward: {
    rewardAdListItemTitle: '無料で小石をもらう',
    rewardAdListItemDescription: `最大${ADS_A_DAY * AD_PEBBLES}個までもらえます！`,
    rewardCharging: '補充中…',
    newsLoading: '読込中…',
    emptyNews: '準備中…',
  },
  sp0301: {
    attendance1: 'よいしょ！今日の小石を\nふたりに運んできたよ。',
    attendance2: '待ってたよ！\n今日の小石も、ここで待ってる。',
    attendance3: '今日の小石、あたためておいたよ。\n冷めないうちにどうぞ！',
  },
  sp0307: {
    headerTitle: 'ペアロタイムを決める',
    ticketModeHeaderTitle: 'ペアロタイムを変える',
    ticketModeConfirm: 'ペアロタイムを変えますか？',
    ticketModeInitPopup:
      '新しいペアロタイムは、\nふたりで話して決めましたか？\n*このチケットは、もう一度もらえません。\nそのあとは、ご相談いただいても\n時間を変えられません。',
    ticketModeSameTime: '今のペアロタイムと同じです。',
    waitingQuestion: 'ふたりの答えで、\n愛の電池が満タンだよ！',
    questionAlived: '今日の質問が届いたよ。',
    requestAnswer: '答えると、パートナーの答えも見られるよ！',
    fork: 'つんつんする',
    forkCharge: '📺 つんつん補充',
    nameDescription: 'ナビットの出生届を出しましょう。\nすてきな名前をつけてください。',
    renameNameDescription: 'ナビットに新しい名前をつけますか？',
    diaryItemDescription:
      'ナビットの日記をのぞいてみましょう。\n同じ日記を何度か開くと、\nとても特別な日記になります！',
    reviewTitle: '{{opponent}}さんと\nペアロを楽しんでいますか？',
    reviewPositiveDescription: 'ストアでひと言いただけたら、\n一日じゅううれしくなります。',
    reviewNegativeTitle: 'あれ、どこが気になりましたか？',
    reviewNegativeDescription: 'よくしたいところを教えてください。\nひと言ひと言、大切に読みます。',
    feedbackButtonTitle: '意見を送る',
    answerRewardedAdTitle: '気持ちを2倍、届けましょう',
    answerRewardedAdDescription: `広告を見ると、\n${ANSWER_LIMITS.others.rewardAnswerLimit}文字まで書けます。`,
    answerRewardedAdRightButtonText: '2倍書く',
    specialObjetDescription: 'インテリアをぜんぶそろえると、\nひみつの贈り物がもらえます！',
  },
  sp0315: {
    title: '小石をもらいました！',
    description: `小石は、ふたりで使うものです。\n少しだけ広告を見ると、あと${DAILY_PEBBLES}個もらえます！`,
    adButton: '2倍もらう',
    skip: '今日はこれで十分です',
  },
  sp0317: {
    title: 'また会えてうれしいです！',
  },
  sp0318: {
    title: '小石が増えました！',
    description: 'ふたりでいっしょに使ってください。\nまた明日！',
    descriptionGold: 'ペアロゴールドだから、小石が2倍です！\nふたりでこつこつ貯めましょう。',
  },
  widgetAndroid: {
    memo_empty: 'パートナーにメモを残しましょう。',
  },
  broadItem: {
    itemAvailableTo: '{{endDate}}まで受け取れます',
    sectionTitle: '贈り物',
    popupTitle: '贈り物を受け取りました！',
    popupDesc:
      '贈り物はポケットに入れておきました。\n*ホーム - ふたり（下の4番目のタブ） - ポケット',
    popupRightButton: 'ポケットを見る',
    receiveItemButton: '受け取る',
    giftGone: 'もう受け取られています。ポケットを見てみましょう！',
  },
  empty: {
    noComment: 'まだコメントはありません。',
    noAlarm: 'まだ通知はありません。',
  },
  noti: {
    inciteListItem: '通知をオンにすると、\n質問が届いたらすぐにわかります！',
    inciteBanner: '通知がオフになっています！\nオンにすると、新しい答えもすぐに届きます。',
    inciteMarketingAgreement:
      'お得なお知らせがオフになっています！\nオンにすると、イベントや割引がすぐに届きます。',
    inciteNightAgreement:
      '夜のお得なお知らせがオフになっています！\nオンにすると、夜にもイベントや割引が届きます。',
  },
  history: {
    sectionTitle: 'これまでの通知',
  },
  marketingConsent: {
    popupTitle: 'うれしい知らせを送っても\nいいですか？',
    popupDesc: 'イベントや贈り物、新しいことを\nふたりにいちばんにお知らせします。',
    popupButton: 'はい、ぜひ',
    popupTextButton: 'いいえ、けっこうです',
    agreementEnable: '{{todayDate}}、\nお得なお知らせの受け取りに同意しました。',
    agreementDisable: '{{todayDate}}、\nお得なお知らせの受け取りを取り消しました。',
  },
  homePetInteract: {
    textBoxDescription1: 'えへへ、くすぐったい！',
    textBoxDescription2: 'ふたりがそろうと、いちばんうれしい。',
    textBoxDescription3: '今日「大好き」って言った？',
  },
};
