/*
 * Provides the French wording for the bond between two partners and the settings around it:
 * inviting, connecting, disconnecting, restoring, support topics, the app lock, language and
 * account deletion. One image runs through the texts, a tie that is knotted, cut and knotted
 * again, so connecting, breaking and restoring use related verbs. The history length comes from
 * the shared rules at load time, while the recovery period and partner names are placeholders
 * filled when the text is shown.
 */
import type { couple as english } from '#/locales/en/couple';
import { supportMail } from '#/locales/supportMail';
import { HISTORY_DAYS } from '#/rules';

/**
 * Cutting the bond and deleting the account are separate actions, but the sp0708 description warns
 * that deletion also cuts the bond, so a change to one wording should be checked against the
 * other. The text in breakCoupleDesc sends the partner to a title quoted in angle brackets, which
 * must equal sp0705.restoreCoupleTitle. In that string a leading hyphen starts an item and a line
 * break may fall inside one, so splitting on breaks would give four pieces for two items. The
 * trackingOff and trackingOn labels are identical, so the words alone do not reveal the state. The
 * language popup warns that the choice also changes the partner's language.
 */
export const couple: typeof english = {
  couple: {
    coupleCodeCopyTitle: 'Copié',
    coupleCodeCopyBody: 'Envoie le code à ta moitié !',
    coupleDisconnectTitle: 'Couper le lien 💔',
    coupleDisconnectBody:
      'Tout ce que vous avez gardé ici sera supprimé.\nVous pourrez le récupérer pendant {{recoveryPeriod}} jours.',
    coupleDisconnectConfirm: 'Couper',
    coupleDisconnectWarning: 'Tu veux vraiment\ncouper votre lien ?',
    connectCouple: 'Nouer le lien',
    coupleCode: 'Code couple',
    error_wrongCoupleCode: 'Nous ne connaissons pas ce code couple. Tu vérifies encore une fois ?',
    breakCoupleDesc:
      '- Ce code ne sert plus\nqu’à renouer votre lien.\n- Ça se passe dans le profil de ta moitié,\nsous <Renouer le lien>.',
    emptyHistory: `Ici, on garde les ${HISTORY_DAYS} derniers jours.`,
  },
  dynamicLink: {
    descriptionText: 'Une question par jour, et un Nubbit à élever à deux.',
  },
  mail: {
    body: 'Laisse ces lignes telles quelles, s’il te plaît. Elles nous aident à t’aider.',
  },
  pet: {
    default: 'Nubbit',
  },
  restore: {
    restoreCoupleTitle: 'Votre ancien code couple',
    restoreCoupleDescription: 'Ça ne marche que si vous aviez déjà\nun lien sur Pairlo.',
    restoreCoupleButton: 'Renouer',
  },
  settings: {
    systemSection: 'App',
    setPassword: 'Verrouillage de l’app',
    setAlarm: 'Notifications',
    setHaptic: 'Vibrations',
    refreshSettings: 'Recharger les données',
    coupleConnection: 'Notre lien',
    changeLng: 'Langue',
    versionSection: 'Version',
    versionUpdate: 'Dernière version',
    myVersion: 'Ta version',
    versionInformation: 'Version du système',
    personal: 'Compte',
    usageTerms: 'Infos légales',
    termsOfService: 'Conditions d’utilisation',
    privacy: 'Politique de confidentialité',
    other: 'Et aussi',
    optOut: 'Supprimer le compte',
    trackingOff: 'Suivi publicitaire',
    trackingOn: 'Suivi publicitaire',
    consent: 'Accord pour les pubs',
    notificationSetting: 'Notifications',
    marketingAgreement: 'Nouveautés et offres',
    nightAgreement: 'Nouveautés et offres la nuit',
  },
  sp0202: {
    alertTitle: 'Vous revoilà !',
    alertBody: 'Ça faisait longtemps ! Vous m’avez manqué.\nVotre lien est renoué.',
  },
  sp0207: {
    description: '<1>{{name}}</1> t’invite !\nCette invitation, c’est rien que pour toi.',
    nickname: 'Ta moitié',
  },
  sp0208: {
    header2: 'Quel est le code de ta moitié ?',
    welcomeHeader1: 'Votre lien est noué',
    welcomeHeader2: 'Bienvenue, vous deux !',
  },
  sp0701: {
    askPairlo: 'Écris-nous',
    askExternalWay: `Écrire à ${supportMail('ko')}`,
    sectionTitle: 'Questions fréquentes',
    restoreCouple: 'Notre lien a disparu',
    transferAccount: 'Je veux me connecter autrement',
    bugReport: 'Quelque chose ne marche pas',
    iapReport: 'Un achat s’est mal passé',
    suggestion: 'J’ai une idée',
    default: 'Autre chose',
  },
  sp0705: {
    restoreCoupleTitle: 'Renouer le lien',
  },
  sp0707: {
    refreshData: 'Recharger les données',
    refreshDataDescription: 'Si les réponses, les commentaires ou le reste coincent',
    refreshNoti: 'Relancer les notifications',
    refreshNotiDescription: 'Si l’heure Pairlo, les coucous\net le reste ne t’arrivent plus',
    copyInfo: 'Copier mes infos Pairlo',
  },
  sp0708: {
    title: 'Tu veux supprimer\nton compte Pairlo ?',
    description:
      'Votre lien sera coupé automatiquement.\nÀ force de créer et de supprimer des comptes à la légère, on peut perdre l’accès à certaines fonctions de Pairlo.',
    button: 'Supprimer',
    navTitle: 'Supprimer le compte',
    alertTitle: 'Supprimer le compte',
    alertBody:
      'Tu veux vraiment fermer ton compte Pairlo ?\nTout ce que tu as enregistré sera supprimé.',
  },
  sp0711: {
    headerTitleNew: 'Nouveau code',
    messageCheck: 'Entre ton code',
    messageFirst: 'Choisis quatre chiffres\net entre-les deux fois',
    helpTitle: 'Code oublié ?',
    helpBody: 'Supprime Pairlo de ton téléphone, puis installe-le à nouveau.',
    languagePopupTitle: 'Quelle langue parlez-vous ?',
    languagePopupDesc:
      'C’est la même pour vous deux :\nelle changera aussi chez ta moitié.\nLes questions déjà arrivées\nrestent dans leur langue.',
    languagePopupWarn: 'Oui, la changer pour nous deux',
  },
  connectUser: {
    bottomDesc: 'Fais venir ta moitié !',
    textButton: 'Besoin de récupérer ton compte ?',
    codeShareTitle: 'Fais venir ta moitié',
    codeShareText: 'Ton code couple (touche pour copier)',
    sendInviation: 'Envoyer une invitation',
    connectOpponent: 'Entrer son code',
    invitationTitle: 'Une invitation pour toi',
    rejectInvitation: 'Non merci',
    acceptInvitation: 'Accepter',
    invitationConfirmTitle: '{{opponent}} t’attend.\nOn noue le lien ?',
    invitationConfirmSubTitle: 'Le code couple de l’invitation',
    notice: 'Fais venir ta moitié :\nvos réponses s’écriront ici.',
    disconnected: 'Renouez votre lien,\net on continue.',
  },
  welcome: {
    welcomeText: 'Dès aujourd’hui, vous élevez un Nubbit.\nIl a hâte de vous rencontrer !',
    bottomDesc: 'Vous voilà connectés !\nTouche-moi, j’ai un cadeau.',
    welcomePopupTitle: 'Des galets pour vous deux !',
    welcomePopupText:
      'Ils sont à vous deux et servent\nà plein de jolies choses.\nTouche le galet en haut à gauche !',
  },
};
