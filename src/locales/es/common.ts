/*
 * Gives the Spanish wording shared across the app: buttons, errors, sharing, short notices,
 * relative times, user details and update prompts. Its shape is taken from the English module
 * through a type-only import, which disappears at run time, so loading Spanish does not load
 * English through this line. The support address and the pebble reward are worked out while the
 * object is being built. Names, codes, amounts and times remain as placeholders until a text is
 * shown.
 */
import type { common as english } from '#/locales/en/common';
import { supportMail } from '#/locales/supportMail';
import { AD_PEBBLES } from '#/rules';

/**
 * The annotation makes the compiler reject a key that English lacks or a required one left out,
 * but it cannot compare placeholders: `{{opponent}}` misspelt inside a string still compiles.
 * `supportMail('es')` supplies both `common.email` and the address in `noEmailBody`, so the two
 * agree. That body also spells out a menu path whose last steps repeat `sp0801.about` and
 * `sp0707.copyInfo`; change those labels and the path misleads. Likewise, [Escríbenos] in the
 * bookmark error quotes `common.contact`. The `sp0316` title has a fixed plural, so it reads
 * properly only while `AD_PEBBLES` is above one.
 */
export const common: typeof english = {
  app: {
    goToStore: 'Actualizar',
  },
  common: {
    confirm: 'OK',
    cancel: 'Cancelar',
    close: 'Cerrar',
    delete: 'Borrar',
    link: 'Ver',
    doLater: 'Luego',
    finish: 'Listo',
    next: 'Siguiente',
    save: 'Guardar',
    exit: 'Salir',
    stay: 'Quedarme',
    back: 'Volver',
    edit: 'Editar',
    email: supportMail('es'),
    pairlo: 'Pairlo',
    previous: 'Anterior',
    gem: 'Rubíes',
    pebble: 'Piedrecitas',
    contact: 'Escríbenos',
    setting: 'Ajustes',
  },
  errors: {
    oops: 'Vaya…',
    wrongCodeTitle: 'Este código no encaja',
    postAnswerErrorTitle: 'Tu respuesta aún no se ha guardado 😭',
    postAnswerErrorBody:
      'Algo ha salido mal.\nSi te sigue pasando, tira hacia abajo de la lista de preguntas.\nTu respuesta se queda como borrador.',
    undefinedError: 'Algo ha salido mal.',
    commonErrorTitle: '¿Tienes internet?\nSi es que sí, reinicia Pairlo.',
    commonErrorDesc: 'Esta página no ha querido\nabrirse ahora mismo.',
    reload: 'Reiniciar Pairlo',
    invalidToken:
      'Has iniciado sesión en otro dispositivo.\nPairlo solo puede estar abierto en uno a la vez.',
    petMealAdIncompleteTitle:
      'El anuncio se ha cortado antes de tiempo.\nToca otra vez [Dar de comer].',
    bookmarkNetworkIssueDesc:
      'Ahora mismo no podemos guardar la pregunta. Si dentro de unos minutos sigue igual, cuéntanoslo en [Escríbenos].',
    bookmarkNetworkIssueTitle: 'Prueba otra vez en un ratito.',
  },
  notice: {
    noticeDetail: 'Saber más',
    noticeCheck: 'Novedades de Pairlo',
  },
  share: {
    defaultTitle: 'Pairlo: cada día, un poquito más cerca',
    invitationTitle: 'Invita a tu pareja a Pairlo',
    invitationMessage:
      '{{nickname}} quiere compartir Pairlo contigo.\nToca el enlace y empezáis.\nCódigo de pareja: {{code}}\n{{link}}',
  },
  snackbar: {
    go: 'Ver',
    coupleCodeCopyBody: 'Código copiado.\n¡Mándaselo a tu pareja!',
    forkTitle: '¡Toc, toc! 🤨👉🏻👉🏻',
    forkResponse: 'Le has dado un toque a {{opponent}}.',
    increaseAnswerLimit: 'Ahora te caben {{limit}} caracteres.',
    copyInfoBody: 'Los datos de {{myName}} están copiados.',
    alarmNoPartner: 'tu pareja',
  },
  sp0316: {
    title: `¡${AD_PEBBLES} piedrecitas más!`,
    description: 'Con ellas se pueden hacer mil cosas.\nToca la piedrecita, arriba en Inicio.',
    confirm: '¡Qué bien!',
  },
  time: {
    now: 'Ahora mismo',
    minutesAgo: '{{time}} min',
    hoursAgo: '{{time}} h',
    daysAgo: '{{time}} d',
  },
  trouble: {
    noConnection:
      'No logramos llegar a Pairlo. Mira si tienes internet y prueba otra vez en un ratito.',
    timeTaken: 'Esta hora ya está ocupada, o tu pareja acaba de elegir la vuestra.',
    gone: 'Esto ya se ha borrado.',
    paidTwice:
      'Tu pareja se te ha adelantado. Lo que has pagado te espera en la mochila: {{amount}} rubíes.',
    named: 'Tu pareja se ha adelantado: ya tiene nombre.',
    fullStorage: 'La memoria de tu móvil está llena. Haz un poco de sitio y prueba otra vez.',
  },
  user: {
    nickname: 'Apodo',
    birthday: 'Cumpleaños',
    pickBloodType: '¿Cuál es tu grupo sanguíneo?',
    bloodTypeTitle: 'Grupo sanguíneo',
    bloodType: '{{type}}',
    codeInput: 'Código de pareja',
    noPartner: 'Mi amor',
    noEmailTitle: 'Aquí no hay ninguna cuenta de correo',
    noEmailBody: `Escríbenos a ${supportMail('es')}\ny pega tus datos de Pairlo.\n[Inicio – Tú y yo (la cuarta pestaña de abajo) – Mis datos de Pairlo – Copiar mis datos de Pairlo]`,
  },
  version: {
    versionUpdateTitle: 'Hay novedades',
    versionUpdateBody: 'Pairlo {{version}} ya está aquí.\n¿Lo actualizas ahora?',
  },
  codepush: {
    buttonText: 'Actualizar',
    title: 'Pairlo ha aprendido algo',
    desc: 'Para seguir hace falta la versión nueva.\nSe tarda muy poco.',
    updateProgress: 'Actualizando Pairlo',
    subDesc: 'Conocerse es más divertido con Nubbit.',
  },
};
