/*
 * Provides the German texts for the pet's diary, the notes partners leave each other and the
 * letters opened after a wait. It is constant data with a type-only import, so loading it runs no
 * other module's code. Chapter number and pet name are the two values left open, as `{{section}}`
 * and `{{petName}}`.
 */
import type { memos as english } from '#/locales/en/memos';

/**
 * `sp1202` has two versions of one sentence: `text` uses the general name Nubbit, and
 * `textWithPet` needs a real name. The suffix is attached without a space, so "Mia" becomes
 * "MiaNub". Hanging up and taking down use the same two words in `sp1203` and `sp1304`; keep them
 * alike. `<Festtagspost>` is visible text, not a tag.
 */
export const memos: typeof english = {
  sp1201: {
    spoilerTitle: 'Fortsetzung folgt …',
    spoilerDesc: 'Nubbit schreibt noch daran.',
    newDiaryTitle: 'Kap. {{section}} ist komplett!',
    newDiaryDesc:
      'Kapitel {{section}} des Tagebuchs ist voll,\nund ein neues wartet schon.\nSchlagt schnell die nächste Seite auf!',
  },
  sp1202: {
    text: 'Kritzel, kratzel …\nNubbit schreibt in sein Tagebuch.',
    textWithPet: 'Kritzel, kratzel …\n{{petName}}Nub schreibt in sein Tagebuch.',
  },
  sp1203: {
    title: 'Nubbits Tagebuch',
    mainEmpty: 'Diese Seite ist noch leer.\nVielleicht beim nächsten Mal!',
    mainNormal: 'Eine neue Seite!',
    mainLvUp2: 'Die kennt ihr schon?\nJa, aber Nubbit hat sie verziert!',
    mainUniq: 'Oh, diese Seite ist jetzt\netwas ganz Besonderes!',
    buttonLeft: 'Teilen',
    buttonRightSet: 'Aufhängen',
    buttonRightClear: 'Abhängen',
  },
  sp1205: {
    emptyDescription:
      'Sammelt Kiesel für eine Seite\naus Nubbits Tagebuch!\nIhr bekommt sie im Shop.',
  },
  sp1301: {
    button: 'Zum Shop',
    empty: 'Hier hängt noch nichts.',
  },
  sp1303: {
    memoPlaceholder: 'Was möchtest du sagen?',
    popupTitle: 'Zettel speichern?',
    popupBody: 'Danach lässt er sich nicht mehr ändern.\nSoll er so bleiben?',
    popupConfirm: 'Speichern',
    popupCancel: 'Ändern',
  },
  sp1304: {
    displayHome: 'Aufhängen',
    removeHome: 'Abhängen',
    removeMemo: 'Möchtest du diesen Zettel wirklich löschen?',
    removeMemoConfirm: 'Ja',
    removeMemoCancel: 'Nein',
  },
  timeCapsule: {
    featureTitle: 'Schneckenpost',
    confirmDesc1: 'Wenn die Zeit um ist, darfst du den Brief lesen.',
    confirmDesc2: 'Diese Karte gab es nur zur Aktion <Festtagspost>.',
  },
};
