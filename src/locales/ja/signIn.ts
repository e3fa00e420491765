/*
 * Supplies the Japanese text for signing in and out, agreeing to the terms, entering a nickname
 * and dates, and giving GDPR consent.
 */
import type { signIn as english } from '#/locales/en/signIn';

/**
 * prevLoginAlertBody spells out the same five sign-in services as the social group, so adding or
 * removing one means editing both. account_type is filled with a service name: Google gives
 * 前回はGoogleでログインしました. The consent texts quote button labels in square brackets, such as [同意する] and
 * [キャンセル], and mislead the user if those buttons are reworded. inputError speaks of both
 * agreements, which are the two required items in sp0105. Keys are case-sensitive, so
 * dDaydescription keeps its small d to satisfy the type.
 */
export const signIn: typeof english = {
  logout: {
    title: 'ログアウト',
    logoutTitle: 'ログアウトしますか？',
    logoutMessage: 'またログインすれば、\nふたりの物語の続きが見られます。',
  },
  social: {
    kakaotalk: 'KakaoTalk',
    kakaoLogin: 'Kakaoで続ける',
    apple: 'Apple',
    appleLogin: 'Appleで続ける',
    google: 'Google',
    googleLogin: 'Googleで続ける',
    facebook: 'Facebook',
    facebookLogin: 'Facebookで続ける',
    line: 'LINE',
    lineLogin: 'LINEで続ける',
  },
  sp0002: {
    firstBottom: '1日にひとつ、ふたりだけの質問。\n答えがふたりの物語になっていきます。',
    secondBottom: 'ナビットのごはんは、ふたりの答え。\nふたりといっしょに、すくすく育ちます。',
    thirdTop: 'はじめましょうか？',
    thirdBottom:
      '登録も、パートナーとつながるのも、\nポビーがお手伝いします。\nそれから、ナビットに会いにいきましょう。',
  },
  sp0003: {
    prevLoginDescriptionClickable: '{{account_type}}でログイン',
    prevLogin: '前回は{{account_type}}でログインしました',
    prevLoginAlertTitle: 'どのアカウントでしたか？',
    prevLoginAlertBody:
      'KakaoTalk、Apple、Google、\nFacebook、LINEは、それぞれ\n別のアカウントです。\n前回と同じものでログインしてください。',
  },
  sp0105: {
    terms: '（必須）利用規約に同意',
    agreement: '（必須）個人情報の取り扱いに同意',
  },
  sp0106: {
    coupleLocaleDesc: 'ふたりで使う言語です',
  },
  sp0201: {
    inputPlaceholder: 'あなたの呼び名',
    title: 'パートナーに何と呼ばれていますか？',
    description: 'ふたりだけのあだ名も大歓迎です。',
    inputError: 'どちらの規約にも同意が必要です。',
  },
  sp0203: {
    title: 'お誕生日はいつですか？',
    description: 'ふたりのページで見られます。',
    dDayTitle: 'ふたりになったのはいつですか？',
    dDaydescription: 'その日から、1日ずつ数えていきます。',
    editDDayTitle: 'ふたりになったのはいつですか？',
  },
  consent: {
    title: '個人情報の保護（GDPR）のため、\n同意が必要です',
    descriptionTop:
      'ペアロは、あなたに合うコンテンツを選び、広告の効果を測り、アプリをもっとよくするために、いくつかのツールを使っています。サービスのご利用には、これへの同意が必要です。',
    descriptionBottom:
      '同意がないと、ペアロをご利用いただけません。同意はいつでも[設定]から取り消せます。',
    settingsPopupTitle: '自動ログアウト',
    settingsPopupDesc:
      'ペアロを使うには同意が必要です。\n[キャンセル]のあとに[同意する]を押すか、\n自動ログアウトのあとで同意してください。',
    landingPopupTitle: '個人情報の保護（GDPR）のため、\n同意が必要です',
    landingPopupDesc: 'ペアロを使うには同意が必要です。\n[OK]のあとに[同意する]を押してください。',
  },
};
