/*
 * Supplies the Korean text for the home screen and what opens from it: daily pebbles, ads, the
 * question time ticket, naming the pet, reviews, gifts and notification consent. Reward amounts
 * and answer length come from the shared rules and are built into the strings at load time, so the
 * promises made to users follow those constants. Names, dates and the like stay as placeholders
 * for the caller to fill.
 */
import type { home as english } from '#/locales/en/home';
import { AD_PEBBLES, ADS_A_DAY, ANSWER_LIMITS, DAILY_PEBBLES } from '#/rules';

/**
 * rewardAdListItemDescription multiplies ads per day by pebbles per ad: 5 ads at 10 pebbles would
 * read 최대 50개까지. Some wording is not derived, though. adButton in sp0315 says double, which holds
 * while the ad pays the same DAILY_PEBBLES again, and answerRewardedAdRightButtonText says double,
 * which holds while rewardAnswerLimit is twice the normal limit; recheck both when the rules
 * change. The menu path in broadItem.popupDesc names the fourth tab, so it depends on tab order.
 * The ticketMode texts warn that the change cannot be repeated.
 */
export const home: typeof english = {
  home: {
    tabHome: '홈',
    tabQuestions: '질문',
    tabKinlog: '킨로그',
    outfits: '옷',
    ad: '광고',
    touchPet: '펫을 터치해 함께 놀아 보세요',
  },
  att: {
    attTitle: '페어로를 계속 무료로',
    attBody:
      '광고 덕분에 페어로는 무료예요.\n추적을 허용하면 나에게 맞는 광고가 나오고,\n조약돌도 공짜로 받을 수 있어요.',
  },
  reward: {
    rewardAdListItemTitle: '공짜 조약돌 받기',
    rewardAdListItemDescription: `최대 ${ADS_A_DAY * AD_PEBBLES}개까지 받을 수 있어요!`,
    rewardCharging: '충전 중…',
    newsLoading: '로딩 중…',
    emptyNews: '준비 중…',
  },
  sp0301: {
    attendance1: '영차! 두 사람에게 줄\n오늘의 조약돌을 들고 왔어요.',
    attendance2: '왔군요!\n오늘의 조약돌이 기다리고 있어요.',
    attendance3: '오늘의 조약돌을 꼭 품고 있었어요.\n따뜻할 때 가져가요!',
  },
  sp0307: {
    headerTitle: '페어로 타임 정하기',
    ticketModeHeaderTitle: '페어로 타임 바꾸기',
    ticketModeConfirm: '페어로 타임을 바꿀까요?',
    ticketModeInitPopup:
      '새로운 페어로 타임은\n둘이 함께 정했나요?\n*바꾸기 티켓은 다시 받을 수 없어요.\n그다음부터는 문의해도 시간을 바꿀 수 없어요.',
    ticketModeSameTime: '지금의 페어로 타임과 같아요.',
    waitingQuestion: '두 사람의 답변 덕분에\n사랑 배터리가 가득 찼어요!',
    questionAlived: '오늘의 질문이 도착했어요.',
    requestAnswer: '답변하면 짝꿍의 답변도 볼 수 있어요!',
    fork: '콕 찌르기',
    forkCharge: '📺 콕콕 충전',
    nameDescription: '너빗의 출생신고를 할 시간이에요.\n예쁜 이름을 지어 주세요.',
    renameNameDescription: '너빗의 이름을 새로 지어 줄까요?',
    diaryItemDescription:
      '너빗의 일기를 펼쳐 보세요.\n같은 일기를 여러 번 펼치면\n아주 특별한 일기가 돼요!',
    reviewTitle: '{{opponent}}님과 함께하는\n페어로, 마음에 드나요?',
    reviewPositiveDescription: '스토어에 다정한 한마디를 남겨 주면\n하루 종일 힘이 날 거예요.',
    reviewNegativeTitle: '앗, 어떤 점이 아쉬웠나요?',
    reviewNegativeDescription: '무엇을 고치면 좋을지 알려 주세요.\n한 글자도 빠짐없이 읽을게요.',
    feedbackButtonTitle: '의견 남기기',
    answerRewardedAdTitle: '마음을 두 배로 담아요',
    answerRewardedAdDescription: `광고를 보면 ${ANSWER_LIMITS.others.rewardAnswerLimit}자까지\n쓸 수 있어요.`,
    answerRewardedAdRightButtonText: '두 배로 쓰기',
    specialObjetDescription: '소품을 모두 모으면\n깜짝 선물이 찾아와요!',
  },
  sp0315: {
    title: '조약돌을 받았어요!',
    description: `조약돌은 두 사람이 함께 써요.\n잠깐 광고를 보면 ${DAILY_PEBBLES}개를 더 받아요!`,
    adButton: '두 배로 받기',
    skip: '이만하면 충분해요',
  },
  sp0317: {
    title: '다시 만나서 반가워요!',
  },
  sp0318: {
    title: '조약돌을 더 받았어요!',
    description: '짝꿍과 함께 써 보세요.\n내일 또 만나요!',
    descriptionGold: '페어로 골드라서 조약돌이 두 배예요!\n둘이서 차곡차곡 모아 보세요.',
  },
  widgetAndroid: {
    memo_empty: '짝꿍에게 쪽지를 남겨 보세요.',
  },
  broadItem: {
    itemAvailableTo: '{{endDate}}까지 받을 수 있어요',
    sectionTitle: '선물',
    popupTitle: '선물을 받았어요!',
    popupDesc: '받은 선물은 주머니에 넣어 뒀어요.\n*홈 - 우리 둘 (맨 아래 네 번째 탭) - 주머니',
    popupRightButton: '주머니 열기',
    receiveItemButton: '받기',
    giftGone: '이미 받은 선물이에요. 주머니를 열어 보세요!',
  },
  empty: {
    noComment: '아직 댓글이 없어요.',
    noAlarm: '아직 새로운 소식이 없어요.',
  },
  noti: {
    inciteListItem: '알림을 켜면\n질문이 오자마자 알 수 있어요!',
    inciteBanner: '알림이 꺼져 있어요!\n켜 두면 짝꿍의 소식을 바로 알려 줄게요.',
    inciteMarketingAgreement:
      '소식과 혜택 알림이 꺼져 있어요!\n켜 두면 이벤트와 할인을 바로 알려 줄게요.',
    inciteNightAgreement:
      '야간 소식과 혜택 알림이 꺼져 있어요!\n켜 두면 이벤트와 할인을 밤에도 알려 줄게요.',
  },
  history: {
    sectionTitle: '지난 소식',
  },
  marketingConsent: {
    popupTitle: '깜짝 소식을 보내도 될까요?',
    popupDesc: '이벤트와 선물, 새로운 소식을\n두 사람에게 가장 먼저 알려 줄게요.',
    popupButton: '네, 좋아요',
    popupTextButton: '아니요, 괜찮아요',
    agreementEnable: '{{todayDate}}에\n소식과 혜택 알림을 받는 데 동의했어요.',
    agreementDisable: '{{todayDate}}에\n소식과 혜택 알림 동의를 철회했어요.',
  },
  homePetInteract: {
    textBoxDescription1: '히히, 간지러워요!',
    textBoxDescription2: '둘이 같이 있을 때가 제일 좋아요.',
    textBoxDescription3: '오늘 “사랑해”라고 말했어요?',
  },
};
