/*
 * Provides the Spanish text for a couple choosing the daily hour at which their question arrives.
 * The strings follow that choice from the first explanation, through confirming or hesitating, to
 * the closing message, with side texts for switched-off notifications. The exported object wraps a
 * group of the same name, so a lookup path carries the name twice before it reaches a key.
 */
import type { pairloTime as english } from '#/locales/en/pairloTime';

/**
 * The rule that the hour is final appears in tutorialPopupText, confirmPopupDesc and caution, and
 * the tutorial adds the single change that Pairlo Gold allows; a new rule means editing them
 * together. finalText1 and finalText2 form one sentence, so neither reads well alone. The angle
 * brackets in confirmPopupDesc are decoration around the time, so 21:00 shows between brackets,
 * while finalText2 wraps the time in a numbered tag pair that must keep both its halves and its
 * number.
 */
export const pairloTime: typeof english = {
  pairloTime: {
    bottomDesc: '¿A qué hora os traigo las preguntas?',
    additionalText: 'Elegid vuestra hora Pairlo.',
    initialPopupTitle: '¿Cuál es vuestra hora Pairlo?',
    initialPopupText:
      'Cada día, a esa hora,\nNubbit os traerá una pregunta nueva.\nBuscad un momento que os venga bien.',
    tutorialPopupTitle: '¿Qué es la hora Pairlo?',
    tutorialPopupText:
      '- A esta hora llega cada día vuestra pregunta.\n(Quien elige primero, elige para la pareja.)\n- Después ya no cambia. Con Pairlo Gold podéis cambiarla una vez, incluso a una hora ocupada.\n- Con el horario de verano puede moverse un poco.',
    pickTimeButton: 'Sí, es esta',
    confirmPopupTitle: '¿Os quedáis con esta hora?',
    confirmPopupDesc: '<{{pairloTime}}>\nDespués ya no se puede cambiar.',
    cancelPopupTitle: '¿Todavía hay dudas?',
    cancelPopupText: 'La próxima pregunta llegará\ncuando elijáis vuestra hora Pairlo.',
    confirmButton: '¡Decidido!',
    notificationPopupTitle: '¡Notificaciones apagadas!',
    notificationPopupText:
      'Sin ellas no sabrás\ncuándo hay una pregunta nueva\nni qué te cuenta tu pareja.',
    allowNotification: 'Activarlas',
    currentText: 'Nuestra hora Pairlo',
    confirmTitle: '¿Es esta nuestra hora Pairlo?',
    caution: 'Después ya no se puede cambiar.\n¡Poneos de acuerdo antes!',
    finalTitle: 'Ya tenéis hora Pairlo.\n¡A disfrutarla!',
    finalText1: 'Desde hoy, una pregunta al día',
    finalText2: 'a esta hora: <1>{{pairloTime}}</1>',
    tooltip: '¡Léeme!',
  },
};
