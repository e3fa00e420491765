/**
 * Supplies the English text for signing in and out, the first pages, nickname and birthday entry,
 * and consent. Everything is constant; only `{{account_type}}` waits for a value. That placeholder
 * stands alone in `prevLoginDescriptionClickable` and again inside `prevLogin`, so both need the
 * same value if the short text is to match part of the long one. The reminder exists because each
 * sign-in method creates its own account: choosing another one does not open the earlier account.
 * Consent texts name buttons in square brackets, such as [Agree] and [Cancel], so renaming a
 * button means editing these sentences too.
 */
export const signIn = {
  logout: {
    title: 'Sign out',
    logoutTitle: 'Confirm sign out',
    logoutMessage: 'Do you really want to sign out?',
  },
  social: {
    kakaotalk: 'Kakao Talk',
    kakaoLogin: 'Continue with Kakao',
    apple: 'Apple',
    appleLogin: 'Continue with Apple',
    google: 'Google',
    googleLogin: 'Continue with Google',
    facebook: 'Facebook',
    facebookLogin: 'Continue with Facebook',
    line: 'LINE',
    lineLogin: 'Continue with LINE',
  },
  sp0002: {
    firstBottom: 'One question a day for the two of you.\nYour answers become your story.',
    secondBottom: 'Your pet lives on your answers.\nIt grows as the two of you do.',
    thirdTop: 'Shall we begin?',
    thirdBottom: 'Pobby helps you sign up\nand bring your love along.\nThen you meet your pet.',
  },
  sp0003: {
    prevLoginDescriptionClickable: '{{account_type}}',
    prevLogin: 'You previously signed in with {{account_type}}',
    prevLoginAlertTitle: 'Check your account',
    prevLoginAlertBody:
      'Each sign-in method creates a different account\nPlease make sure to use the same method as\nyou did previously. ',
  },
  sp0105: {
    terms: '(Required) Terms of service',
    agreement: '(Required) Privacy Policy Agreement',
  },
  sp0106: {
    coupleLocaleDesc: 'One language for you and your partner',
  },
  sp0201: {
    inputPlaceholder: 'Nickname',
    title: 'Please insert your nickname!',
    description: 'What your love calls you is perfect, too.',
    inputError: 'You must agree to our terms and conditions.',
  },
  sp0203: {
    title: 'When is your birthday?',
    description: 'This will be displayed on the couple page.',
    dDayTitle: 'When did your story begin?',
    dDaydescription: 'Displayed on your anniversary/widget.',
    editDDayTitle: 'When did your story begin?',
  },
  consent: {
    title: 'We need your consent for  personal data protection(GDPR)',
    descriptionTop:
      'Pairlo uses tools that choose content for you, measure its ads and help us make the app better. They need your consent before you can use our services.',
    descriptionBottom:
      'User consent is required to use our service, and you can withdraw your consent at any time through the [Settings] page.',
    settingsPopupTitle: 'Automatic logout',
    settingsPopupDesc:
      'These purposes are required.\nTo go on using Pairlo, press [Cancel]\nand then [Agree], or agree after the automatic sign-out.',
    landingPopupTitle: 'We need your consent for \npersonal data protection(GDPR)',
    landingPopupDesc: 'These purposes are required.\nTo use Pairlo, press [OK]\nand then [Agree].',
  },
};
