import { PET_NAME_LIMIT } from '#/rules';

export const pet = {
  sp0308: {
    touchDescription: 'Tap Nubbit to help it grow!',
  },
  sp0309: {
    description: `Please enter a maximum of ${PET_NAME_LIMIT} characters.\n'Nub' will be added automatically`,
    error: 'Please use up to {{letters}} characters',
    button: "That's the one!",
    placeholder: 'Egg',
    nickname: 'Nub',
  },
  sp0310: {
    title: "Hi, I'm Pobby!\nI handle all Nubbit Birth Certificates!\nAre you here to name yours?",
    titleName:
      "Would you like to register \nNubbit's name as \n{{petName}}Nub on the Birth Certificate?",
    titleRename: "Are you sure you want to change your \nNubbit's name to {{petName}}Nub?",
    titleFirstRename:
      "Hi, I'm Pobby! \nI handle all Nubbit name changes!\nAre you here to rename {{petName}}Nub?",
    subtext: 'Did you two choose the name together?',
    subtextName: 'Looks like {{petName}}Nub likes it too.',
    subtextRename: 'Looks like {{petName}}Nub likes it too.',
    subtextFirstRename: 'Did you two choose the new name together?',
    buttonCancel: 'Discuss with partner',
    buttonCancelName: 'Cancel',
    buttonRegisterName: 'Yes, we did!',
    buttonRegisterRename: 'Yes, we did!',
  },
  sp0311: {
    titleName: "Nubbit's Birth Certificate is complete!",
    titleRename: "Nubbit's name change is complete!",
    subtextName: 'Take good care of {{petName}}Nub \nwith lots of love! See you soon!',
    subtextRename: 'Take good care of {{petName}}Nub \nwith lots of love! See you soon!',
  },
  dormant: {
    description1: 'Zzz... five more minutes...',
    description2: 'I dreamed of a new question...',
    description3: "It's so quiet here without you two.",
    tutorialTitle: '[News] Nubbit, Turns into a Stone!..',
    tutorialDescription:
      "If it doesn't receive new questions for a long time,\nNubbit will turn into a pebble..!",
    petUnlockTitle: 'You finally rescued me!',
    petUnlockDescription: "It was dark and lonely in there.\nLet's answer many questions together!",
    unlockSubtext: 'Please press here to receive.',
    unlockAvailableTitle: 'You can now get Nubbit! 🪨🔨',
    unlockAvailableDesc: 'Please save the Nubbit quickly.',
    dormantTriggerStartTitle: 'Nubbit has hardened like a rock 🪨',
    dormantTriggerStartDesc: 'Only a new question can wake it up.',
    dormantTriggerReminderTitle: 'Nubbit is hard 🪨',
    dormantTriggerReminderDesc: 'Knock, knock... it is still waiting for you two.',
    dormantTriggerLastTitle: 'Did you two forget about me..? 🥺',
    dormantTriggerLastDesc: "I'll sleep now. Come and wake me whenever you like.",
  },
  petMeal: {
    feed: 'Feed Nubbit',
    tutorialTitle: 'How to feed Nubbit',
    tutorialDescription:
      "Press the button to stop the food.\nIf it's to Nubbit's taste, you get pebbles!\n*For the details and the odds, press [See more].",
    failTitle: 'Hmm... not today.',
    failDescription: "That wasn't quite Nubbit's taste.",
    successTitle: 'Yummy!',
    successDescription: 'Nubbit ate it all up and says thank you.',
    jackpotTitle: 'The best meal ever!',
    jackpotDescription: "It's Nubbit's favorite!\nHave a whole handful of pebbles.",
    oneMore: 'Try again',
    goldDescription: '*With Pairlo Gold, you can feed me without ads.',
    skip: "I'll feed you next time",
    notAvailable: "I'm full now",
    unsupportedOSTitle: "It's impossible to feed.",
    unsupportedOSDescription:
      'In the current OS version, feeding is not possible. Please update your OS version.',
  },
};
