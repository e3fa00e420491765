/*
 * Holds the French texts from the welcome pages through sign-in, terms and profile to data
 * consent, and those for signing out. Each sign-in service has two entries, its bare name and the
 * sentence for its button. The shape comes from English, down to the spelling of
 * `dDaydescription`, so a key can't be renamed here alone.
 */
import type { signIn as english } from '#/locales/en/signIn';

/**
 * With "Apple" as `account_type`, `prevLogin` reads "La dernière fois, c’était avec Apple" and
 * `prevLoginDescriptionClickable` is just "Apple", the same piece on its own, so both need the
 * same value. `inputError` speaks of two boxes, matching the two required entries in `sp0105`; a
 * third would make it wrong. The consent popups name buttons by their labels, [Annuler] in one and
 * [OK] in the other, so they can't trade places, and only the settings one announces an automatic
 * sign-out.
 */
export const signIn: typeof english = {
  logout: {
    title: 'Se déconnecter',
    logoutTitle: 'Se déconnecter ?',
    logoutMessage: 'Tu veux vraiment quitter ton compte ?',
  },
  social: {
    kakaotalk: 'KakaoTalk',
    kakaoLogin: 'Continuer avec Kakao',
    apple: 'Apple',
    appleLogin: 'Continuer avec Apple',
    google: 'Google',
    googleLogin: 'Continuer avec Google',
    facebook: 'Facebook',
    facebookLogin: 'Continuer avec Facebook',
    line: 'LINE',
    lineLogin: 'Continuer avec LINE',
  },
  sp0002: {
    firstBottom:
      'Chaque jour, une question pour vous deux.\nVos réponses deviennent votre histoire.',
    secondBottom: 'Nubbit se nourrit de vos réponses\net grandit avec vous deux.',
    thirdTop: 'On commence ?',
    thirdBottom:
      'Pobby t’ouvre la porte\net va chercher ta moitié.\nEnsuite, vous rencontrerez Nubbit.',
  },
  sp0003: {
    prevLoginDescriptionClickable: '{{account_type}}',
    prevLogin: 'La dernière fois, c’était avec {{account_type}}',
    prevLoginAlertTitle: 'Quel est ton compte ?',
    prevLoginAlertBody:
      'Chaque façon de se connecter a son propre compte.\nReprends la même que la dernière fois.',
  },
  sp0105: {
    terms: '(Obligatoire) Conditions d’utilisation',
    agreement: '(Obligatoire) Politique de confidentialité',
  },
  sp0106: {
    coupleLocaleDesc: 'La même pour toi et ta moitié',
  },
  sp0201: {
    inputPlaceholder: 'Ton surnom',
    title: 'Ta moitié t’appelle comment ?',
    description: 'Les petits noms doux sont les bienvenus.',
    inputError: 'Coche les deux cases pour continuer.',
  },
  sp0203: {
    title: 'C’est quand, ton anniversaire ?',
    description: 'Il sera sur votre page de couple.',
    dDayTitle: 'Quand est née votre histoire ?',
    dDaydescription: 'On compte vos jours à partir de là.',
    editDDayTitle: 'Quand est née votre histoire ?',
  },
  consent: {
    title: 'Il nous faut ton accord\npour tes données (RGPD)',
    descriptionTop:
      'Pairlo utilise des services qui choisissent des contenus pour toi, mesurent les pubs et nous aident à améliorer l’app. Pour cela, il nous faut ton consentement.',
    descriptionBottom:
      'Sans lui, nous ne pouvons pas te proposer Pairlo. Tu peux le retirer à tout moment dans les [Réglages].',
    settingsPopupTitle: 'Déconnexion automatique',
    settingsPopupDesc:
      'Sans ton consentement, impossible de continuer.\nPour utiliser Pairlo, touche [Annuler]\npuis [Accepter], ou accepte après\nla déconnexion automatique.',
    landingPopupTitle: 'Il nous faut ton accord\npour tes données (RGPD)',
    landingPopupDesc:
      'Sans ton consentement, impossible de continuer.\nPour utiliser Pairlo, touche [OK]\npuis [Accepter].',
  },
};
