/*
 * Provides the Spanish text for the life of a couple's connection: inviting, joining, cutting,
 * recovering, and the settings, help and account pages around it. English fixes the key structure
 * at compile time only. The number of history days is inserted when the module loads, whereas the
 * recovery period in the disconnect warning is left open as `{{recoveryPeriod}}`, so the caller
 * has to pass the days that apply. The wording addresses one reader as "tú" and the two together
 * as "vosotros", which matters when a sentence is about shared data.
 */
import type { couple as english } from '#/locales/en/couple';
import { supportMail } from '#/locales/supportMail';
import { HISTORY_DAYS } from '#/rules';

/**
 * `breakCoupleDesc` sends the reader to <Recuperar la conexión>, which is the title in `sp0705`,
 * so those two change together; its angle brackets are part of the sentence. In
 * `sp0207.description`, by contrast, `<1>` and `</1>` are a numbered pair enclosing the name, and
 * both halves and the number must survive a rewording. `trackingOff` and `trackingOn` carry the
 * same label, so the text alone does not tell the states apart. `sp0711` states rules the reader
 * relies on: four digits entered twice, reinstalling after a forgotten code, and a language change
 * that also reaches the partner while questions already delivered keep theirs.
 */
export const couple: typeof english = {
  couple: {
    coupleCodeCopyTitle: 'Copiado',
    coupleCodeCopyBody: '¡Mándale el código a tu pareja!',
    coupleDisconnectTitle: 'Cortar la conexión 💔',
    coupleDisconnectBody:
      'Se borrará todo lo que habéis guardado aquí.\nPodréis recuperarlo durante {{recoveryPeriod}} días.',
    coupleDisconnectConfirm: 'Cortar',
    coupleDisconnectWarning: '¿Seguro que quieres\ncortar vuestra conexión?',
    connectCouple: 'Conectar',
    coupleCode: 'Código de pareja',
    error_wrongCoupleCode: 'No conocemos este código de pareja. ¿Lo miras otra vez?',
    breakCoupleDesc:
      '- Este código ya solo sirve\npara recuperar vuestra conexión.\n- Se hace en el perfil de tu pareja,\nen <Recuperar la conexión>.',
    emptyHistory: `Aquí se guardan los últimos ${HISTORY_DAYS} días.`,
  },
  dynamicLink: {
    descriptionText: 'Una pregunta al día y un Nubbit que criar entre dos.',
  },
  mail: {
    body: 'Por favor, deja estas líneas como están. Nos ayudan a ayudarte.',
  },
  pet: {
    default: 'Nubbit',
  },
  restore: {
    restoreCoupleTitle: 'Vuestro código de antes',
    restoreCoupleDescription: 'Solo funciona si ya tuvisteis\nconexión en Pairlo alguna vez.',
    restoreCoupleButton: 'Recuperar',
  },
  settings: {
    systemSection: 'App',
    setPassword: 'Bloqueo de la app',
    setAlarm: 'Notificaciones',
    setHaptic: 'Vibración',
    refreshSettings: 'Recargar los datos',
    coupleConnection: 'Nuestra conexión',
    changeLng: 'Idioma',
    versionSection: 'Versión',
    versionUpdate: 'Última versión',
    myVersion: 'Tu versión',
    versionInformation: 'Versión del sistema',
    personal: 'Cuenta',
    usageTerms: 'Información legal',
    termsOfService: 'Condiciones de uso',
    privacy: 'Política de privacidad',
    other: 'Otras cosas',
    optOut: 'Borrar la cuenta',
    trackingOff: 'Rastreo de anuncios',
    trackingOn: 'Rastreo de anuncios',
    consent: 'Permiso para anuncios',
    notificationSetting: 'Notificaciones',
    marketingAgreement: 'Novedades y ofertas',
    nightAgreement: 'Novedades y ofertas de noche',
  },
  sp0202: {
    alertTitle: '¡Habéis vuelto!',
    alertBody: '¡Cuánto tiempo! Os he echado de menos.\nVuestra conexión está como antes.',
  },
  sp0207: {
    description: '¡<1>{{name}}</1> te invita!\nEsta invitación es solo para ti.',
    nickname: 'Tu amor',
  },
  sp0208: {
    header2: '¿Qué código tiene tu pareja?',
    welcomeHeader1: '¡Hay conexión!',
    welcomeHeader2: '¡Qué alegría veros aquí!',
  },
  sp0701: {
    askPairlo: 'Escríbenos',
    askExternalWay: `Escribe a ${supportMail('ko')}`,
    sectionTitle: 'Preguntas frecuentes',
    restoreCouple: 'Hemos perdido nuestra conexión',
    transferAccount: 'Quiero entrar de otra forma',
    bugReport: 'Algo no funciona',
    iapReport: 'Una compra ha salido mal',
    suggestion: 'Tengo una idea',
    default: 'Otra cosa',
  },
  sp0705: {
    restoreCoupleTitle: 'Recuperar la conexión',
  },
  sp0707: {
    refreshData: 'Recargar los datos',
    refreshDataDescription: 'Si se atascan las respuestas, los comentarios y demás',
    refreshNoti: 'Renovar las notificaciones',
    refreshNotiDescription:
      'Si no te avisamos de la hora Pairlo,\nde los toques ni de otras novedades',
    copyInfo: 'Copiar mis datos de Pairlo',
  },
  sp0708: {
    title: '¿Quieres borrar\ntu cuenta de Pairlo?',
    description:
      'Vuestra conexión se cortará automáticamente.\nQuien crea y borra cuentas a la ligera puede quedarse sin algunas funciones de Pairlo.',
    button: 'Borrar la cuenta',
    navTitle: 'Borrar la cuenta',
    alertTitle: 'Borrar la cuenta',
    alertBody:
      '¿Seguro que quieres cerrar tu cuenta de Pairlo?\nSe borrará todo lo que has guardado.',
  },
  sp0711: {
    headerTitleNew: 'Código nuevo',
    messageCheck: 'Escribe tu código',
    messageFirst: 'Elige cuatro cifras\ny escríbelas dos veces',
    helpTitle: '¿Has olvidado el código?',
    helpBody: 'Borra Pairlo del móvil e instálalo otra vez.',
    languagePopupTitle: '¿En qué idioma habláis?',
    languagePopupDesc:
      'Lo compartís: si lo cambias tú,\ncambia también para tu pareja.\nLas preguntas que ya han llegado\nse quedan en su idioma.',
    languagePopupWarn: 'Sí, cambiarlo también a mi pareja',
  },
  connectUser: {
    bottomDesc: '¡Trae a tu pareja!',
    textButton: '¿Necesitas recuperar tu cuenta?',
    codeShareTitle: 'Trae a tu pareja',
    codeShareText: 'Tu código de pareja (toca para copiarlo)',
    sendInviation: 'Enviar invitación',
    connectOpponent: 'Escribir su código',
    invitationTitle: 'Tienes una invitación',
    rejectInvitation: 'No, gracias',
    acceptInvitation: 'Aceptar',
    invitationConfirmTitle: '{{opponent}} te está esperando.\n¿Os conectamos?',
    invitationConfirmSubTitle: 'El código de pareja de la invitación',
    notice: 'Trae a tu pareja y aquí\nveréis vuestras respuestas.',
    disconnected: 'Recuperad vuestra conexión\ny seguimos.',
  },
  welcome: {
    welcomeText: 'Desde hoy tenéis un Nubbit que criar.\n¡Se muere de ganas de conoceros!',
    bottomDesc: '¡Ya estáis conectados!\nTócame, traigo un regalito.',
    welcomePopupTitle: '¡Tenéis piedrecitas!',
    welcomePopupText:
      'Son vuestras, y con ellas\nconseguiréis cosas muy bonitas.\n¡Toca la piedrecita, arriba a la izquierda!',
  },
};
