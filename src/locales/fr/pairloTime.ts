/*
 * Words the choice of the couple's daily question hour in French, from the first invitation
 * through the confirmation to the final message. The texts tell the couple that the first to
 * choose chooses for both. "Vous" speaks to the two of them, and "tu" to the one who holds the
 * phone.
 */
import type { pairloTime as english } from '#/locales/en/pairloTime';

/**
 * The export holds a single group of its own name, and the same name is also a placeholder. With
 * "21:00" for it, `confirmPopupDesc` starts with "<21:00>", whose brackets are just text.
 * `finalText2` ends in "<1>21:00</1>", a numbered tag pair as react-i18next's `Trans` reads it, so
 * both halves have to stay around the time.
 */
export const pairloTime: typeof english = {
  pairloTime: {
    bottomDesc: 'Quand vous apporter vos questions ?',
    additionalText: 'Choisissez votre heure Pairlo.',
    initialPopupTitle: 'Quelle est votre heure Pairlo ?',
    initialPopupText:
      'Chaque jour, à cette heure-là,\nNubbit vous apportera une question.\nChoisissez le moment ensemble.',
    tutorialPopupTitle: 'C’est quoi, l’heure Pairlo ?',
    tutorialPopupText:
      '- C’est l’heure où votre question arrive, chaque jour.\n(Qui choisit en premier choisit pour vous deux.)\n- Ensuite, elle reste. Avec Pairlo Gold, vous pouvez la changer une fois, même pour une heure déjà prise.\n- Avec l’heure d’été, elle peut se décaler quelque temps.',
    pickTimeButton: 'Oui, c’est elle',
    confirmPopupTitle: 'Vous gardez cette heure ?',
    confirmPopupDesc: '<{{pairloTime}}>\nEnsuite, elle ne pourra plus changer.',
    cancelPopupTitle: 'Encore un doute ?',
    cancelPopupText: 'La prochaine question arrivera\nquand votre heure Pairlo sera choisie.',
    confirmButton: 'C’est décidé !',
    notificationPopupTitle: 'Notifications coupées !',
    notificationPopupText:
      'Sans elles, tu ne sauras pas\nquand une question arrive\nni ce que ta moitié te raconte.',
    allowNotification: 'Les activer',
    currentText: 'Notre heure Pairlo',
    confirmTitle: 'C’est bien notre heure Pairlo ?',
    caution: 'Ensuite, elle ne pourra plus changer.\nChoisissez-la ensemble !',
    finalTitle: 'Votre heure Pairlo est fixée.\nAmusez-vous bien !',
    finalText1: 'Désormais, une question par jour',
    finalText2: 'à cette heure : <1>{{pairloTime}}</1>',
    tooltip: 'Lis-moi !',
  },
};
