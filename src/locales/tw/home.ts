import type { home as english } from '#/locales/en/home';
import { AD_PEBBLES, ADS_A_DAY, ANSWER_LIMITS, DAILY_PEBBLES } from '#/rules';

export const home: typeof english = {
  home: {
    tabHome: '首頁',
    tabQuestions: '問題',
    tabKinlog: 'Kinlog',
    outfits: '造型',
    ad: '廣告',
    touchPet: '點一下寵物，和牠一起玩',
  },
  att: {
    attTitle: '讓 Pairlo 一直免費',
    attBody:
      '因為有廣告，Pairlo 才能免費。\n允許追蹤，就會看到更適合你的廣告，\n還能免費領小石頭。',
  },
  reward: {
    rewardAdListItemTitle: '免費領小石頭',
    rewardAdListItemDescription: `最多可以領 ${ADS_A_DAY * AD_PEBBLES} 顆！`,
    rewardCharging: '補貨中…',
    newsLoading: '載入中…',
    emptyNews: '準備中…',
  },
  sp0301: {
    attendance1: '嘿咻！\n今天的小石頭，我搬來了。',
    attendance2: '你來啦！\n今天的小石頭正在等你們。',
    attendance3: '今天的小石頭，\n我一直抱得暖暖的。',
  },
  sp0307: {
    headerTitle: '設定 Pairlo 時間',
    ticketModeHeaderTitle: '更換 Pairlo 時間',
    ticketModeConfirm: '要更換 Pairlo 時間嗎？',
    ticketModeInitPopup:
      '新的 Pairlo 時間，\n和另一半討論好了嗎？\n*更換券不會再有第二張。\n之後就算聯絡我們，也沒辦法再更換。',
    ticketModeSameTime: '這就是你們現在的 Pairlo 時間。',
    waitingQuestion: '有了你們的回答，\n愛的電池充飽囉！',
    questionAlived: '今天的問題送到了。',
    requestAnswer: '回答之後，就能看另一半的回答！',
    fork: '戳一下',
    forkCharge: '📺 戳一下充電',
    nameDescription: '納比要辦出生證明了，\n幫牠取個名字吧。',
    renameNameDescription: '我來幫納比換個新名字。',
    diaryItemDescription: '翻開納比每天寫的日記吧。\n同一頁多翻開幾次，\n就會變成很特別的日記！',
    reviewTitle: '你們喜歡 Pairlo 嗎？',
    reviewPositiveDescription: '在評論裡留一句好話，\n我們會開心一整天。',
    reviewNegativeTitle: '可以跟我們說說嗎？',
    reviewNegativeDescription: '哪裡可以更好？\n每一個字我們都會看。',
    feedbackButtonTitle: '說說看',
    answerRewardedAdTitle: '心意加倍',
    answerRewardedAdDescription: `看一則廣告，\n就能寫到 ${ANSWER_LIMITS.others.rewardAnswerLimit} 個字。`,
    answerRewardedAdRightButtonText: '字數加倍',
    specialObjetDescription: '買齊所有擺設，\n就會收到驚喜禮物！',
  },
  sp0315: {
    title: '拿到小石頭了！',
    description: `小石頭是兩個人一起用的。\n花個幾秒鐘，就能再多拿 ${DAILY_PEBBLES} 顆！`,
    adButton: '小石頭加倍',
    skip: '這樣就夠了',
  },
  sp0317: {
    title: '又見到你了，好開心！',
  },
  sp0318: {
    title: '又多了一些小石頭！',
    description: '和另一半一起用吧。\n明天見！',
    descriptionGold: '有 Pairlo Gold，小石頭變兩倍！\n兩個人一起慢慢存吧。',
  },
  widgetAndroid: {
    memo_empty: '留張小紙條給另一半吧。',
  },
  broadItem: {
    itemAvailableTo: '領取期限：{{endDate}}',
    sectionTitle: '禮物',
    popupTitle: '收到禮物了！',
    popupDesc: '禮物放進百寶袋了，隨時都能用。\n*首頁 - 我們倆（最下面第四個分頁）- 百寶袋',
    popupRightButton: '打開百寶袋',
    receiveItemButton: '領取',
    giftGone: '這份禮物已經領取了，打開百寶袋看看吧！',
  },
  empty: {
    noComment: '還沒有留言。',
    noAlarm: '還沒有新消息。',
  },
  noti: {
    inciteListItem: '打開通知，\n問題一到就知道！',
    inciteBanner: '通知還沒開喔！\n打開之後，另一半的消息馬上告訴你。',
    inciteMarketingAgreement: '消息與好康的通知還沒開喔！\n打開之後，活動和折扣馬上告訴你。',
    inciteNightAgreement: '夜間的消息與好康還沒開喔！\n打開之後，晚上也會告訴你活動和折扣。',
  },
  history: {
    sectionTitle: '之前的消息',
  },
  marketingConsent: {
    popupTitle: '偶爾給你們一點小驚喜？',
    popupDesc: '活動、禮物和給你們倆的消息，\n第一時間就告訴你。',
    popupButton: '好啊',
    popupTextButton: '不用了，謝謝',
    agreementEnable: '{{todayDate}}，你同意接收消息與好康。',
    agreementDisable: '{{todayDate}}，你取消接收消息與好康。',
  },
  homePetInteract: {
    textBoxDescription1: '嘿嘿，好癢喔！',
    textBoxDescription2: '有你們在，最好了。',
    textBoxDescription3: '今天說「我愛你」了嗎？',
  },
};
