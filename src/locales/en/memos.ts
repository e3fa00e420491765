export const memos = {
  sp1201: {
    spoilerTitle: 'To be continued...',
    spoilerDesc: 'Writing a diary...',
    newDiaryTitle: 'ch.{{section}} Complete!',
    newDiaryDesc:
      'Diary Ch.{{section}} has been completed.\nA new chapter has been unlocked. \nHurry up and open the next diary!',
  },
  sp1202: {
    text: 'Doodle doodle...\nNubbit is writing a new diary entry.',
    textWithPet: 'Doodle doodle...\n{{petName}}Nub is writing a new diary entry.',
  },
  sp1203: {
    title: "Nubbit's Diary",
    mainEmpty: 'You have yet to find this diary page.',
    mainNormal: 'Ta da- You discovered a new page!',
    mainLvUp2: "Ta da- Look! I've decorated the page too!",
    mainUniq: "You found a special diary page! \nThere's something extra special about it!",
    buttonLeft: 'Share',
    buttonRightSet: 'Display',
    buttonRightClear: 'Hide',
  },
  sp1205: {
    emptyDescription:
      "Collect pebbles to open a page \nfrom Nubbit's diary! \nYou can buy diary pages at the Shop.",
  },
  sp1301: {
    button: 'Go to Shop',
    empty: "You don't have any memos.",
  },
  sp1303: {
    memoPlaceholder: 'Enter content',
    popupTitle: 'Do you want to save the memo?',
    popupBody: "Once saved, you can't edit it.\nDo you want to save this?",
    popupConfirm: 'Save',
    popupCancel: 'Edit',
  },
  sp1304: {
    displayHome: 'Display',
    removeHome: 'Hide',
    removeMemo: 'Do you really want to delete this memo?',
    removeMemoConfirm: 'Yes',
    removeMemoCancel: 'No',
  },
  timeCapsule: {
    featureTitle: "The Slowpoke's Letter",
    confirmDesc1: 'When the timer goes off, you can read the letter.',
    confirmDesc2: 'This letter card was part of the <Holiday Letter> event.',
  },
};
