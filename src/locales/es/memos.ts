/*
 * Holds the Spanish wording for the diary, written notes and a countdown letter as plain nested
 * strings, with no logic of its own. The English object serves purely as a type, so it sets which
 * groups and keys must exist without being loaded at run time. Line breaks are written into the
 * strings, and double-brace names such as section stay literal text until a value is put in by
 * whoever displays them.
 */
import type { memos as english } from '#/locales/en/memos';

/**
 * Text about the pair's shared diary speaks to both partners in the plural, while the sp1303 note
 * prompts speak to the one person writing. In that popup the cancel label reads "Cambiar", so
 * declining means going back to edit, and confirming is final. In sp1304, removeHome takes a note
 * down, whereas removeMemo asks about deleting it, so the two must not be swapped. In textWithPet
 * the name joins the suffix without a space: a petName of "Lu" reads "LuNub escribe en su diario."
 */
export const memos: typeof english = {
  sp1201: {
    spoilerTitle: 'Continuará…',
    spoilerDesc: 'Nubbit todavía lo está escribiendo.',
    newDiaryTitle: '¡Capítulo {{section}} completo!',
    newDiaryDesc:
      'Habéis llenado el capítulo {{section}} del diario,\ny ya os espera uno nuevo.\n¡Abrid pronto la siguiente página!',
  },
  sp1202: {
    text: 'Garabato va, garabato viene…\nNubbit escribe en su diario.',
    textWithPet: 'Garabato va, garabato viene…\n{{petName}}Nub escribe en su diario.',
  },
  sp1203: {
    title: 'Diario de Nubbit',
    mainEmpty: 'Esta página sigue en blanco.\n¡Otra vez será!',
    mainNormal: '¡Una página nueva!',
    mainLvUp2: '¿Os suena esta página?\n¡Nubbit la ha decorado!',
    mainUniq: '¡Oh! Esta página ya es\nalgo muy especial.',
    buttonLeft: 'Compartir',
    buttonRightSet: 'Colgar',
    buttonRightClear: 'Descolgar',
  },
  sp1205: {
    emptyDescription:
      'Juntad piedrecitas para abrir una página\ndel diario de Nubbit.\nLas tenéis en la tienda.',
  },
  sp1301: {
    button: 'Ir a la tienda',
    empty: 'Aquí todavía no hay nada.',
  },
  sp1303: {
    memoPlaceholder: '¿Qué quieres decirle?',
    popupTitle: '¿Guardar la nota?',
    popupBody: 'Después ya no se puede cambiar.\n¿La dejas así?',
    popupConfirm: 'Guardar',
    popupCancel: 'Cambiar',
  },
  sp1304: {
    displayHome: 'Colgar',
    removeHome: 'Descolgar',
    removeMemo: '¿Seguro que quieres borrar esta nota?',
    removeMemoConfirm: 'Sí',
    removeMemoCancel: 'No',
  },
  timeCapsule: {
    featureTitle: 'Correo caracol',
    confirmDesc1: 'Cuando acabe la cuenta atrás, podrás leer la carta.',
    confirmDesc2: 'Esta carta solo se pudo escribir en el evento <Cartas de fiesta>.',
  },
};
