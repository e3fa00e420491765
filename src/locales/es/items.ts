/*
 * Spanish text for the item bag and the couple page: tickets, gifts of pebbles or rubies, and the
 * menu entries. All of it is constant, with keys checked against the English module at compile
 * time.
 */
import type { items as english } from '#/locales/en/items';

/**
 * `afterUse_one` and `afterUse_other` are the singular and plural of one label, so both are needed
 * and the suffixes must stay as they are. `questionPopupBodyError` states the condition for an
 * extra question: both partners must have answered the last one. `itemCount` is the bare number
 * with no unit, so any word beside it has to come from elsewhere.
 */
export const items: typeof english = {
  item: {
    itemButtonTitle: 'Usar',
    itemPairloTimeTicketTitle: 'Otra hora Pairlo',
    itemPairloTimeTicketBody: 'Hasta puede ser una hora ocupada.',
    beforeUse: 'Vales',
    afterUse_one: 'Usado',
    afterUse_other: 'Usados',
    questionTitle: 'Una pregunta más',
    questionBody: 'Vale por una pregunta nueva, al momento.',
    questionPopupTitle: 'Una pregunta más',
    questionPopupBodyError:
      'Antes tenéis que responder a la última\npregunta, tanto tú como tu pareja.',
    questionPopupBodyNormal: 'Podéis recibir una pregunta nueva.',
    pebbleTitle: 'Piedrecitas de regalo',
    pebbleBody: 'Unas piedrecitas para compartir.',
    pebblePopupTitle: '¡Piedrecitas de regalo!',
    pebblePopupBody: 'Son vuestras.\n¡Haced algo bonito con ellas!',
    impossible: 'Aún no',
    questionResultPopupTitle: 'Ha llegado la pregunta',
    questionResultPopupBody: '¡La tenéis en vuestra lista!',
    gemItemPopupTitle: '¡Rubíes de regalo!',
    gemBody: 'Unos rubíes para compartir.',
    gemTitle: 'Rubíes de regalo',
    itemTitle: 'Está tardando un poco',
    itemError:
      'Cierra la app del todo y mira después si ha llegado.\nSi no, inténtalo otra vez, por favor.',
  },
  sp0801: {
    pairloPremium: 'Tenemos Pairlo Gold',
    dDay: 'Nuestro aniversario',
    pairloTime: 'Hora Pairlo',
    petNameTitle: 'Nuestro Nubbit',
    memo: 'Notas',
    storage: 'Mochila',
    notice: 'Novedades',
    faq: 'Preguntas frecuentes',
    suggest: 'Propón una pregunta',
    about: 'Mis datos de Pairlo',
    couplepage: 'Nubbit en las redes',
  },
  sp0803: {
    noItem: 'La mochila está vacía.',
    noUsedItem: 'Aún no habéis usado ninguno.',
  },
  rewardItem: {
    itemCount: '{{count}}',
  },
};
