import { supportMail } from '#/locales/supportMail';
import { AD_PEBBLES } from '#/rules';

export const common = {
  app: {
    goToStore: 'Go to store',
  },
  common: {
    confirm: 'OK',
    cancel: 'Cancel',
    close: 'Close',
    delete: 'Delete',
    link: 'View details',
    doLater: 'Later',
    finish: 'Done',
    next: 'Next',
    save: 'Save',
    exit: 'Exit',
    stay: 'Stay',
    back: 'Back',
    edit: 'Edit',
    email: supportMail('en'),
    pairlo: 'Pairlo',
    previous: 'Previous',
    gem: 'Ruby',
    pebble: 'Pebble',
    contact: 'Contact Pairlo',
    setting: 'Settings',
  },
  errors: {
    oops: 'Oops',
    wrongCodeTitle: 'Code input failure',
    postAnswerErrorTitle: 'There was an error while saving your answer😭',
    postAnswerErrorBody:
      'There was an error with your answer.\nIf you keep having issues, pull down the question list from the top.\nYour answer will be saved as a draft.',
    undefinedError: 'There is an unknow error.',
    commonErrorTitle:
      'Check your network connection or\nCan you please restart the app and try again?',
    commonErrorDesc: 'A temporary problem prevented the\nscreen failed to load.',
    reload: 'Relaunch the app',
    invalidToken:
      'A login from another device has been detected.\nPairlo can only be logged in on one device at a time.',
    petMealAdIncompleteTitle: 'The advertisement ended abnormally. \nPlease try [Feeding] again.',
    bookmarkNetworkIssueDesc:
      'Due to a temporary issue, saving is not possible. If it is still not possible after a few minutes, please contact us through [Contact Pairlo].',
    bookmarkNetworkIssueTitle: 'Please try again later.',
  },
  notice: {
    noticeDetail: 'See more',
    noticeCheck: 'Check our news',
  },
  share: {
    defaultTitle: 'Pairlo - Explore your love every day!',
    invitationTitle: 'Invite your love to Pairlo',
    invitationMessage:
      'You received an invitation to Pairlo from your love -{{nickname}}-.\nClick the link to continue.\nCouple Code: {{code}}\n{{link}}',
  },
  snackbar: {
    go: 'Learn More',
    coupleCodeCopyBody: 'Code saved to clipboard.\nShare it with your partner!',
    forkTitle: 'nudge nudge! 🤨👉🏻👉🏻',
    forkResponse: 'You nudged {{opponent}}.',
    increaseAnswerLimit: 'Character limit is increased to {{limit}}.',
    copyInfoBody: "{{myName}}'s information have been copied to clipboard!",
    alarmNoPartner: 'My',
  },
  sp0316: {
    title: `You got ${AD_PEBBLES} more pebbles`,
    description: 'Pebbles are super useful.\nTap the pebble icon on the Home screen!',
    confirm: 'OK',
  },
  time: {
    now: 'Now',
    minutesAgo: '{{time}}m',
    hoursAgo: '{{time}}h',
    daysAgo: '{{time}}d',
  },
  trouble: {
    noConnection: "Pairlo can't be reached right now. Check your connection and try again.",
    timeTaken: 'This time is taken, or your love has just chosen one for you two.',
    gone: 'This has already been deleted.',
    paidTwice:
      'Your love was a moment quicker. What you paid waits in the Item Bag as {{amount}} rubies.',
    named: 'Your love was faster: it has a name already.',
    fullStorage: "This phone's memory is full. Make some room and try again.",
  },
  user: {
    nickname: 'Nickname',
    birthday: 'Birthday',
    pickBloodType: 'What is your blood type?',
    bloodTypeTitle: 'Blood Type',
    bloodType: '{{type}}',
    codeInput: "Your partner's code",
    noPartner: 'My love',
    noEmailTitle: 'There is no registered email',
    noEmailBody: `Please write to ${supportMail('en')}\nand paste your Pairlo information.\n[Home Screen - Couple (the fourth tab at the bottom) - My Pairlo information - Copy My Pairlo information]`,
  },
  version: {
    versionUpdateTitle: 'Update',
    versionUpdateBody:
      "There is a new version available: '{{version}}'\nDo you want to update now?",
  },
  codepush: {
    buttonText: 'Update',
    title: 'Update Notice',
    desc: 'You must update the app.\nPlease update now.',
    updateProgress: 'Updating Pairlo..',
    subDesc: 'Get to know your partner alongside Nubbit!',
  },
};
