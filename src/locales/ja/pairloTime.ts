/*
 * Supplies the Japanese text for choosing the daily question time, from the first prompt through
 * confirmation to the closing promise.
 */
import type { pairloTime as english } from '#/locales/en/pairloTime';

/**
 * The inner key repeats the export name, so both levels are needed to reach a text.
 * tutorialPopupText, confirmPopupDesc and caution each say the choice is final, so change them
 * together. finalText2 wraps the time in a numbered tag pair that must stay balanced.
 */
export const pairloTime: typeof english = {
  pairloTime: {
    bottomDesc: '質問、いつ届けようか？',
    additionalText: 'ペアロタイムを決めてね。',
    initialPopupTitle: 'ペアロタイムを決めましょう！',
    initialPopupText:
      '毎日この時間になると、\nナビットが新しい質問を運んできます。\nふたりで時間を選んでください。',
    tutorialPopupTitle: 'ペアロタイムって？',
    tutorialPopupText:
      '- 毎日、ふたりに質問が届く時間です。\n（先に決めた人の時間が、ふたりの時間です。）\n- 一度決めると変えられません。\nペアロゴールドなら1回だけ変えられて、\n満席の時間も選べます。',
    pickTimeButton: 'はい、この時間で',
    confirmPopupTitle: 'ペアロタイムを決めますか？',
    confirmPopupDesc: '<{{pairloTime}}>\n一度決めると変えられません。',
    cancelPopupTitle: 'まだ決まりませんか？',
    cancelPopupText: 'ペアロタイムを決めると、\n次の質問が届くようになります。',
    confirmButton: '決める',
    notificationPopupTitle: '通知がオフになっています！',
    notificationPopupText: '通知をオンにすると、\n質問が届いたらすぐにわかります。',
    allowNotification: 'オンにする',
    currentText: 'ふたりのペアロタイム',
    confirmTitle: 'この時間でいいですか？',
    caution: '一度決めると変えられません。\nかならずふたりで選んでください！',
    finalTitle: 'ゆびきりげんまん！',
    finalText1: 'これから毎日',
    finalText2: '<1>{{pairloTime}}</1>に質問が届きます。',
    tooltip: 'まず読んでみてください！',
  },
};
