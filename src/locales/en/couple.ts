import { supportMail } from '#/locales/supportMail';
import { HISTORY_DAYS } from '#/rules';

export const couple = {
  couple: {
    coupleCodeCopyTitle: 'Copied',
    coupleCodeCopyBody: 'Code saved to clipboard.\nShare it with your partner!',
    coupleDisconnectTitle: 'Disconnect with partner💔',
    coupleDisconnectBody:
      'All of your recorded data will be deleted.\nYou can restore it within {{recoveryPeriod}} days.',
    coupleDisconnectConfirm: 'Disconnect',
    coupleDisconnectWarning: 'Are you sure you want to disconnect?',
    connectCouple: 'Connect',
    coupleCode: 'Copy Couple code',
    error_wrongCoupleCode: 'Invalid Couple Code. Please check again.',
    breakCoupleDesc:
      "- This code can only be used \nwhen restoring a couple connection.\n- If you wish to recover, please proceed through \n<Restore couple connection> in your partner's profile.",
    emptyHistory: `You can view the history of the last ${HISTORY_DAYS} days.`,
  },
  dynamicLink: {
    descriptionText: 'One question a day, one pet to raise together.',
  },
  mail: {
    body: 'Please do not delete the automatically generated text for smoother processing.',
  },
  pet: {
    default: 'Nubbit',
  },
  restore: {
    restoreCoupleTitle: 'Enter the code of your old couple',
    restoreCoupleDescription:
      'This function will only work\nif you have past Pairlo records with them.',
    restoreCoupleButton: 'Restore',
  },
  settings: {
    systemSection: 'System Setting',
    setPassword: 'Screen Lock',
    setAlarm: 'Notification',
    setHaptic: 'Haptics',
    refreshSettings: 'Fix Errors',
    coupleConnection: 'Couple Connection',
    changeLng: 'Language Setting',
    versionSection: 'Version Information',
    versionUpdate: 'Lastest Version',
    myVersion: 'My Pairlo Version',
    versionInformation: 'System Version Information',
    personal: 'Personal/Privacy',
    usageTerms: 'Service Information',
    termsOfService: 'Terms of Service',
    privacy: 'Privacy Policy',
    other: 'Other',
    optOut: 'Delete Pairlo Account',
    trackingOff: 'Maximum Rewards',
    trackingOn: 'Maximum Rewards',
    consent: 'Personal Data Protection(GDPR) Settings',
    notificationSetting: 'Notification settings',
    marketingAgreement: 'Marketing Information Notification',
    nightAgreement: 'Nighttime Marketing Information Notification',
  },
  sp0202: {
    alertTitle: 'Together again',
    alertBody: 'Long time no see! I missed you.\nYou have reconnected with your partner.',
  },
  sp0207: {
    description: '<1>{{name}}</1> invited you!\nThis is a special invitation from your love.',
    nickname: 'Your love',
  },
  sp0208: {
    header2: "Enter your partner's code",
    welcomeHeader1: 'Couple connection complete',
    welcomeHeader2: 'Welcome, you two!',
  },
  sp0701: {
    askPairlo: 'Contact Pairlo',
    askExternalWay: `Write to ${supportMail('ko')}`,
    sectionTitle: 'Please check before you inquire.',
    restoreCouple: 'Restore couple link',
    transferAccount: 'Change login method',
    bugReport: 'Bug Report',
    iapReport: 'In-App Purchase Inquiry',
    suggestion: 'Suggestion',
    default: 'Misc',
  },
  sp0705: {
    restoreCoupleTitle: 'Recover Couple Connection',
  },
  sp0707: {
    refreshData: 'Refresh Data',
    refreshDataDescription: 'When answers, comments, etc. are not working',
    refreshNoti: 'Refresh notification',
    refreshNotiDescription: 'When Pairlo Time, nudge, \nand other notifications are not working',
    copyInfo: 'Copy my Pairlo information',
  },
  sp0708: {
    title: 'Do you want to delete your Pairlo account?',
    description:
      'When you withdraw, your couple connection will be automatically disconnected.\nReckless account creation and withdrawal may restrict service use.',
    button: 'Delete account',
    navTitle: 'Delete Pairlo account',
    alertTitle: 'Delete Pairlo account',
    alertBody:
      'Do you really want to close your Pairlo account?\nAll your saved data will be deleted. ',
  },
  sp0711: {
    headerTitleNew: 'Set Password',
    messageCheck: 'Enter your password',
    messageFirst: 'Choose a four-digit password\nand enter it twice',
    helpTitle: 'Did you forget your password?',
    helpBody: 'Please delete and re-install the Pairlo app',
    languagePopupTitle: 'Which language do you share?',
    languagePopupDesc:
      "When you pick a language, your partner's will\nautomatically change to match yours.\nYou cannot change the language of a question\nyou already received.",
    languagePopupWarn: 'I have checked all of the above.',
  },
  connectUser: {
    bottomDesc: 'Please connect with your partner.',
    textButton: 'Do you need to restore your account?',
    codeShareTitle: 'Bring your love along',
    codeShareText: 'Your couple code (tap to copy)',
    sendInviation: 'Send an invitation',
    connectOpponent: "Enter your partner's code",
    invitationTitle: 'You have an invitation',
    rejectInvitation: 'Decline',
    acceptInvitation: 'Accept',
    invitationConfirmTitle: 'Would you like to connect with {{opponent}}?',
    invitationConfirmSubTitle: "Your love's couple code",
    notice: 'Start Pairlo together with your partner.',
    disconnected: 'Please restore your couple connection.',
  },
  welcome: {
    welcomeText: 'From today on you raise one pet together.\nIt cannot wait to meet you both.',
    bottomDesc: "You're connected!\nTap me for your welcome gift.",
    welcomePopupTitle: "You've got pebbles!",
    welcomePopupText:
      "You can use pebbles together to buy items.\nThey'll be very useful.\nTap on the pebble icon at the top left! ",
  },
};
