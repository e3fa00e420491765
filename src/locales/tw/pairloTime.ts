import type { pairloTime as english } from '#/locales/en/pairloTime';

export const pairloTime: typeof english = {
  pairloTime: {
    bottomDesc: '每天幾點送問題來好呢？',
    additionalText: '來設定 Pairlo 時間吧。',
    initialPopupTitle: '來設定 Pairlo 時間吧！',
    initialPopupText: '每天一到這個時間，\n納比就會帶來新的問題。\n兩個人一起選個時間吧。',
    tutorialPopupTitle: '關於 Pairlo 時間',
    tutorialPopupText:
      '- 每天的問題，會在這個時間一起送到。\n（兩個人之中誰先設定，就照誰的。）\n- 設定後就很難再更換。有 Pairlo Gold 可以更換一次，額滿的時間也能選。',
    pickTimeButton: '就是這個時間',
    confirmPopupTitle: '要設定 Pairlo 時間嗎？',
    confirmPopupDesc: '<{{pairloTime}}>\n設定後就很難再更換。',
    cancelPopupTitle: '還沒決定嗎？',
    cancelPopupText: '設定好 Pairlo 時間，\n才能收到下一個問題。',
    confirmButton: '設定',
    notificationPopupTitle: '通知還沒開喔！',
    notificationPopupText: '打開通知吧。\n新的問題、另一半的回答，\n一到就告訴你。',
    allowNotification: '打開通知',
    currentText: '我們的 Pairlo 時間',
    confirmTitle: '再看一次\n我們的 Pairlo 時間',
    caution: '設定後就很難再更換，\n一定要兩個人一起選喔！',
    finalTitle: '說好囉，\n這是我們的 Pairlo 時間！',
    finalText1: '從今天起，你們倆每天',
    finalText2: '<1>{{pairloTime}}</1> 會收到一個問題。',
    tooltip: '先看看這裡！',
  },
};
