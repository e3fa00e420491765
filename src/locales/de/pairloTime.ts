/*
 * Words the German dialogue in which a couple picks the daily time for its question, from the
 * first explanation through confirming or cancelling to the closing message. The strings are fixed
 * except for the chosen time, which is put in for `{{pairloTime}}`. The warnings about permanence
 * recur along the way because the choice binds both partners.
 */
import type { pairloTime as english } from '#/locales/en/pairloTime';

/**
 * `finalText1` and `finalText2` are two halves of one sentence, so they must be shown in that
 * order and translated together. The time appears in two forms: in `confirmPopupDesc` the angle
 * brackets are part of the text, giving `<21:00>`, while `<1>` and `</1>` in `finalText2` mark the
 * part to style. The one exception to the fixed time, through Pairlo Gold, is told only in
 * `tutorialPopupText`.
 */
export const pairloTime: typeof english = {
  pairloTime: {
    bottomDesc: 'Wann soll ich euch die Fragen bringen?',
    additionalText: 'Wählt eure Pairlo-Zeit.',
    initialPopupTitle: 'Wann ist eure Pairlo-Zeit?',
    initialPopupText:
      'Jeden Tag zu dieser Zeit\nbringt euch Nubbit eine neue Frage.\nSucht euch den Moment zusammen aus.',
    tutorialPopupTitle: 'Was ist die Pairlo-Zeit?',
    tutorialPopupText:
      '- Zu dieser Zeit kommt jeden Tag eure Frage.\n(Wer von euch zuerst wählt, wählt für beide.)\n- Danach steht sie fest. Mit Pairlo Gold könnt ihr sie einmal ändern, sogar auf eine Zeit, die ausgebucht ist.\n- In der Sommerzeit kann sie sich verschieben.',
    pickTimeButton: 'Ja, das ist sie',
    confirmPopupTitle: 'Pairlo-Zeit festlegen?',
    confirmPopupDesc: '<{{pairloTime}}>\nDanach lässt sie sich nicht mehr ändern.',
    cancelPopupTitle: 'Noch unentschieden?',
    cancelPopupText: 'Die nächste Frage kommt erst,\nwenn ihr eure Pairlo-Zeit gewählt habt.',
    confirmButton: 'Festlegen',
    notificationPopupTitle: 'Deine Mitteilungen sind aus!',
    notificationPopupText: 'Schalte sie ein, dann hörst du sofort,\nwenn eure Frage da ist.',
    allowNotification: 'Einschalten',
    currentText: 'Unsere Pairlo-Zeit',
    confirmTitle: 'Ist das unsere Pairlo-Zeit?',
    caution: 'Danach lässt sie sich nicht mehr ändern.\nSucht sie unbedingt zusammen aus!',
    finalTitle: 'Eure Pairlo-Zeit steht.\nViel Spaß, ihr zwei!',
    finalText1: 'Ab jetzt kommt jeden Tag',
    finalText2: 'eine Frage für euch: <1>{{pairloTime}}</1>',
    tooltip: 'Bitte lesen!',
  },
};
