/*
 * Contains the Spanish text for getting into and out of an account: choosing a login service,
 * accepting terms, filling in a profile, logging out and consenting to data use. It is fixed
 * wording checked against the English object's type, so a missing or extra key stops compilation.
 * The account type is the one value left open, filled in when the previous login is recalled.
 */
import type { signIn as english } from '#/locales/en/signIn';

/**
 * In sp0003 the clickable string is just the account type, and it equals the tail of prevLogin:
 * with Google the two give "Google" and "La última vez entraste con Google", so the short one can
 * be found inside the long one. Extra words added to just the clickable text would break that
 * match. The inputError in sp0201 speaks of two boxes, which agrees with the two mandatory items
 * in sp0105. Square brackets in the consent texts name buttons to press, and the two popups name
 * different first buttons, [Cancelar] and [OK], so their descriptions are not interchangeable.
 */
export const signIn: typeof english = {
  logout: {
    title: 'Cerrar sesión',
    logoutTitle: '¿Cerrar sesión?',
    logoutMessage: '¿Seguro que quieres salir de tu cuenta?',
  },
  social: {
    kakaotalk: 'KakaoTalk',
    kakaoLogin: 'Continuar con Kakao',
    apple: 'Apple',
    appleLogin: 'Continuar con Apple',
    google: 'Google',
    googleLogin: 'Continuar con Google',
    facebook: 'Facebook',
    facebookLogin: 'Continuar con Facebook',
    line: 'LINE',
    lineLogin: 'Continuar con LINE',
  },
  sp0002: {
    firstBottom: 'Cada día, una pregunta para dos.\nVuestras respuestas serán vuestra historia.',
    secondBottom: 'Nubbit vive de vuestras respuestas\ny crece a vuestro lado.',
    thirdTop: '¿Empezamos?',
    thirdBottom:
      'Pobby te abre la puerta\ny va a buscar a tu pareja.\nDespués conoceréis a Nubbit.',
  },
  sp0003: {
    prevLoginDescriptionClickable: '{{account_type}}',
    prevLogin: 'La última vez entraste con {{account_type}}',
    prevLoginAlertTitle: '¿Cuál es tu cuenta?',
    prevLoginAlertBody:
      'Cada forma de entrar tiene su propia cuenta.\nUsa la misma que la última vez.',
  },
  sp0105: {
    terms: '(Obligatorio) Condiciones de uso',
    agreement: '(Obligatorio) Política de privacidad',
  },
  sp0106: {
    coupleLocaleDesc: 'El mismo para ti y para tu pareja',
  },
  sp0201: {
    inputPlaceholder: 'Tu apodo',
    title: '¿Cómo te llama tu pareja?',
    description: 'Los nombres cariñosos también valen.',
    inputError: 'Marca las dos casillas para seguir.',
  },
  sp0203: {
    title: '¿Cuándo es tu cumpleaños?',
    description: 'Se verá en vuestra página de pareja.',
    dDayTitle: '¿Cuándo empezó vuestra historia?',
    dDaydescription: 'A partir de aquí contamos vuestros días.',
    editDDayTitle: '¿Cuándo empezó vuestra historia?',
  },
  consent: {
    title: 'Necesitamos tu permiso\npara usar tus datos (RGPD)',
    descriptionTop:
      'Pairlo usa servicios que eligen contenidos para ti, miden los anuncios y nos ayudan a mejorar la app. Para eso necesitamos tu consentimiento.',
    descriptionBottom:
      'Sin él no podemos ofrecerte Pairlo. Puedes retirarlo cuando quieras en [Ajustes].',
    settingsPopupTitle: 'Cierre de sesión automático',
    settingsPopupDesc:
      'Sin tu consentimiento no podemos seguir.\nPara usar Pairlo, toca [Cancelar]\ny después [Aceptar], o acepta\ntras el cierre de sesión automático.',
    landingPopupTitle: 'Necesitamos tu permiso\npara usar tus datos (RGPD)',
    landingPopupDesc:
      'Sin tu consentimiento no podemos seguir.\nPara usar Pairlo, toca [OK]\ny después [Aceptar].',
  },
};
