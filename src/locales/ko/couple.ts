/*
 * Supplies the wording for the life of a couple connection: sharing a code, accepting an
 * invitation, disconnecting, restoring, and the settings, support and account screens around these
 * steps. Everything is fixed data except the support address, which comes from supportMail with
 * the ko argument. That call runs once while the module loads, so a failure in it would stop the
 * whole table from loading, not just one message. The texts for disconnecting and deleting an
 * account describe loss of data, so their meaning has to stay in step with what the app really
 * does.
 */
import type { couple as english } from '../en/couple';
import { supportMail } from '../supportMail';

/**
 * recoveryPeriod is filled by the caller, so 30 reads within 30 days, whereas emptyHistory has its
 * 30 written into the text and will not follow a change. Angle brackets have two uses: in
 * breakCoupleDesc they quote the screen title held in sp0705.restoreCoupleTitle, so reword both
 * together, while in sp0207 the numbered pair marks the name for styling and must stay balanced.
 * trackingOff and trackingOn share one label, so the text alone does not tell the two states
 * apart. sp0708 repeats Delete account for button, navigation and alert, matching settings.optOut.
 */
export const couple: typeof english = {
  couple: {
    coupleCodeCopyTitle: 'Copied',
    coupleCodeCopyBody: 'Code saved to clipboard.\nShare it with your partner!',
    coupleDisconnectTitle: 'Disconnect with partner💔',
    coupleDisconnectBody:
      'All of your recorded data will be deleted.\nYou can restore it within {{recoveryPeriod}} days.',
    coupleDisconnectConfirm: 'Disconnect',
    coupleDisconnectWarning: 'Are you sure you want to disconnect?',
    connectCouple: 'Connect',
    coupleCode: 'Couple code',
    error_wrongCoupleCode: 'Invalid Couple Code. Please check again.',
    breakCoupleDesc:
      "- This code can only be used \nwhen restoring a couple connection.\n- If you wish to recover, please proceed through \n<Restore couple connection> in your partner's profile.",
    emptyHistory: 'You can view the history of the last 30 days.',
  },
  dynamicLink: {
    descriptionText: 'One question a day, one pet to raise together.',
  },
  mail: {
    body: 'Please leave the lines below as they are. They help us help you.',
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
    systemSection: 'App',
    setPassword: 'App lock',
    setAlarm: 'Notifications',
    setHaptic: 'Vibration',
    refreshSettings: 'Refresh data',
    coupleConnection: 'Couple connection',
    changeLng: 'Language',
    versionSection: 'Version',
    versionUpdate: 'Latest version',
    myVersion: 'Your version',
    versionInformation: 'System version',
    personal: 'Account',
    usageTerms: 'Terms and policies',
    termsOfService: 'Terms of service',
    privacy: 'Privacy policy',
    other: 'Other',
    optOut: 'Delete account',
    trackingOff: 'Ad tracking',
    trackingOn: 'Ad tracking',
    consent: 'Ad consent',
    notificationSetting: 'Notifications',
    marketingAgreement: 'News and offers',
    nightAgreement: 'News and offers at night',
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
    sectionTitle: 'Frequently asked questions',
    restoreCouple: 'Restore our couple connection',
    transferAccount: 'Change the way I sign in',
    bugReport: 'Something does not work',
    iapReport: 'A purchase went wrong',
    suggestion: 'I have an idea',
    default: 'Something else',
  },
  sp0705: {
    restoreCoupleTitle: 'Restore couple connection',
  },
  sp0707: {
    refreshData: 'Refresh data',
    refreshDataDescription: 'When answers, comments, etc. are not working',
    refreshNoti: 'Refresh notifications',
    refreshNotiDescription: 'When Pairlo Time, nudge, \nand other notifications are not working',
    copyInfo: 'Copy My Pairlo information',
  },
  sp0708: {
    title: 'Do you want to delete your Pairlo account?',
    description:
      'When you withdraw, your couple connection will be automatically disconnected.\nReckless account creation and withdrawal may restrict service use.',
    button: 'Delete account',
    navTitle: 'Delete account',
    alertTitle: 'Delete account',
    alertBody:
      'Do you really want to close your Pairlo account?\nAll your saved data will be deleted. ',
  },
  sp0711: {
    headerTitleNew: 'New code',
    messageCheck: 'Enter your code',
    messageFirst: 'Choose four digits',
    helpTitle: 'Forgot your code?',
    helpBody: 'Please delete and re-install the Pairlo app',
    languagePopupTitle: 'Which language do you share?',
    languagePopupDesc:
      "When you pick a language, your partner's will\nautomatically change to match yours.\nYou cannot change the language of a question\nyou already received.",
    languagePopupWarn: 'Yes, change it for both of us',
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
    notice: 'Invite your love to see both answers here.',
    disconnected: 'Please restore your couple connection.',
  },
  welcome: {
    welcomeText: 'From today on you raise one pet together.\nIt cannot wait to meet you both.',
    bottomDesc: 'I brought you a welcome gift. Tap me!',
    welcomePopupTitle: "You've got pebbles!",
    welcomePopupText:
      "You can use pebbles together to buy items.\nThey'll be very useful.\nTap on the pebble icon at the top left! ",
  },
};
