import type { signIn as english } from '#/locales/en/signIn';

export const signIn: typeof english = {
  logout: {
    title: '登出',
    logoutTitle: '要登出了嗎？',
    logoutMessage: '下次登入時，一切都還在這裡。',
  },
  social: {
    kakaotalk: 'KakaoTalk',
    kakaoLogin: '使用 Kakao 登入',
    apple: 'Apple',
    appleLogin: '使用 Apple 登入',
    google: 'Google',
    googleLogin: '使用 Google 登入',
    facebook: 'Facebook',
    facebookLogin: '使用 Facebook 登入',
    line: 'LINE',
    lineLogin: '使用 LINE 登入',
  },
  sp0002: {
    firstBottom: '每天一個問題，問問你們倆。\n寫著寫著，就成了你們的故事。',
    secondBottom: '納比最愛吃你們的回答。\n長多快、長成什麼樣，都看你們。',
    thirdTop: '準備好了嗎？',
    thirdBottom: '波比會陪你註冊、和另一半配對，\n再帶你們去見納比。',
  },
  sp0003: {
    prevLoginDescriptionClickable: '{{account_type}} 登入',
    prevLogin: '上次是用 {{account_type}} 登入的',
    prevLoginAlertTitle: '確認一下帳號',
    prevLoginAlertBody:
      'Apple、Google、LINE、KakaoTalk 和 Facebook 是不同的帳號。\n請用和上次一樣的方式登入。',
  },
  sp0105: {
    terms: '（必要）服務條款',
    agreement: '（必要）同意蒐集與使用個人資料',
  },
  sp0106: {
    coupleLocaleDesc: '兩個人的 Pairlo 會用同一種語言',
  },
  sp0201: {
    inputPlaceholder: '你的暱稱',
    title: '另一半都怎麼叫你？',
    description: '兩個人之間的小名也很好。',
    inputError: '兩項都同意，才能繼續喔。',
  },
  sp0203: {
    title: '你的生日是哪一天？',
    description: '會顯示在「我們倆」頁面。',
    dDayTitle: '你們的故事從哪天開始？',
    dDaydescription: '會顯示在紀念日和小工具上。',
    editDDayTitle: '你們的故事從哪天開始？',
  },
  consent: {
    title: '請同意我們使用\n你的個人資料（GDPR）',
    descriptionTop:
      'Pairlo 會用一些工具為你挑選內容、評估廣告成效，也讓 App 更好用。需要你同意，才能使用我們的服務。',
    descriptionBottom: '使用服務需要你的同意。你隨時可以在 [設定] 頁面撤回。',
    settingsPopupTitle: '自動登出',
    settingsPopupDesc:
      '這些用途是必要的。\n想繼續使用 Pairlo，請按 [取消] 再按 [同意]，\n或在自動登出後重新同意。',
    landingPopupTitle: '請同意我們使用\n你的個人資料（GDPR）',
    landingPopupDesc: '這些用途是必要的。\n想使用 Pairlo，請按 [確定] 再按 [同意]。',
  },
};
