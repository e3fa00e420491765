export const pairloTime = {
  pairloTime: {
    bottomDesc: 'When shall I bring your questions?',
    additionalText: 'Please set up Pairlo Time.',
    initialPopupTitle: "Let's set up our Pairlo Time!",
    initialPopupText:
      'Every day at this time, your pet\nbrings the two of you a new question.\nPick the moment together.',
    tutorialPopupTitle: 'Notice for Pairlo Time',
    tutorialPopupText:
      "- It's when daily questions arrive at the same time.\n(Once set by the first among you; it's fixed.)\n- Pairlo Time is fixed but can be altered once with Pairlo Gold, even in Sold Out time slots.\n- May adjust temporarily during DST.",
    pickTimeButton: "We've confirmed it",
    confirmPopupTitle: 'Would you like to set up Pairlo Time?',
    confirmPopupDesc: '<{{pairloTime}}>\nOnce set, it cannot be changed.',
    cancelPopupTitle: "Don't forget to set it up!",
    cancelPopupText: 'You can only receive your next question\nafter setting up Pairlo Time. ',
    confirmButton: 'Set up Pairlo Time',
    notificationPopupTitle: 'Your notifications are turned off!',
    notificationPopupText:
      "Without them you'll miss\nwhat your love has to say,\nand no one tells you\nwhen a new question is here.",
    allowNotification: 'Turn on notifications',
    currentText: 'Our Pairlo Time is',
    confirmTitle: 'Please look at our\nPairlo Time once more',
    caution: 'Once set, it cannot be changed\nso make sure to choose it together!',
    finalTitle: 'Our Pairlo Time is set.\nHave fun, you two!',
    finalText1: 'From now on, the two of you',
    finalText2: 'receive a question everyday at <1>{{pairloTime}}</1> !',
    tooltip: 'Please read!',
  },
};
