/*
 * Holds the texts of a mail to support, by category and language: the subject's title, the
 * headings to fill in, the advice on what to attach and the privacy notice. The helpers `prompt`
 * and `notices` build HTML strings while the module loads, so each must stand above the tables
 * that call it. `contactSupport` puts the pieces together in the order prompts, notices, privacy
 * text, with the couple's language choosing the entry.
 */
import type { LanguageCode } from '#/locales/i18n';

/**
 * Each key equals its value, so the type below, made from the keys, also describes the values. `as
 * const` keeps them from widening to string.
 */
export const MailCategory = { DEFAULT: 'DEFAULT', BUG: 'BUG', IAP: 'IAP' } as const;
export type MailCategory = keyof typeof MailCategory;

/**
 * Both records are complete by type, so a new category or language doesn't compile until its texts
 * are there. `supportMail` relies on that and looks entries up with no fallback.
 */
type ByCategory<Value> = Record<MailCategory, Record<LanguageCode, Value>>;

/**
 * Plain text, not HTML, so entities don't belong here. `makeSubject` appends language, platform
 * and user: a French title runs on with " - [FR] [ios] - " and the user.
 */
export const MAIL_SUBJECT_TITLES: ByCategory<string> = {
  DEFAULT: {
    ko: '[기타] 페어로 문의하기',
    en: '[Misc] Contact Pairlo',
    ja: '[その他] Pairloへのお問い合わせ',
    es: '[Otros] Contactar con Pairlo',
    tw: '[其他] 聯絡 Pairlo',
    fr: '[Divers] Contacter Pairlo',
    de: '[Sonstiges] Pairlo schreiben',
  },
  BUG: {
    ko: '[오류 신고] 페어로 문의하기',
    en: '[Bug Report] Contact Pairlo',
    ja: '[不具合の報告] Pairloへのお問い合わせ',
    es: '[Error] Contactar con Pairlo',
    tw: '[問題回報] 聯絡 Pairlo',
    fr: '[Bug] Contacter Pairlo',
    de: '[Fehler] Pairlo schreiben',
  },
  IAP: {
    ko: '[인앱 결제 문의] 페어로 문의하기',
    en: '[In-App Purchase Inquiry] Contact Pairlo',
    ja: '[アプリ内課金について] Pairloへのお問い合わせ',
    es: '[Compras en la app] Contactar con Pairlo',
    tw: '[App 內購買] 聯絡 Pairlo',
    fr: '[Achats intégrés] Contacter Pairlo',
    de: '[In-App-Käufe] Pairlo schreiben',
  },
};

/** What the user fills in, each heading on a line of its own. */
const prompt = (...headings: string[]) =>
  `\n${headings.map((heading) => `      <h4>${heading}</h4>\n`).join('')}    `;

/**
 * The headings appear in the order of the arguments, each as an h4 element. They are put in
 * unescaped, so an ampersand or angle bracket in a translation has to be written as an entity.
 * DEFAULT and IAP ask for two things, BUG for three, beginning with the time of the problem.
 */
export const MAIL_BODY_PROMPTS: ByCategory<string> = {
  DEFAULT: {
    ko: prompt('문의 내용 :', '문제 상황의 사진과 영상 :'),
    en: prompt('Inquiry Content :', 'Images and video of the issue :'),
    ja: prompt('お問い合わせ内容 :', '問題がわかる画像や動画 :'),
    es: prompt('Tu consulta :', 'Imágenes y vídeo del problema :'),
    tw: prompt('想詢問的內容：', '問題的圖片和影片：'),
    fr: prompt('Ta demande :', 'Images et vidéo du problème :'),
    de: prompt('Dein Anliegen :', 'Bilder und Video dazu :'),
  },
  BUG: {
    ko: prompt('문제가 생긴 때 :', '자세한 내용 :', '문제 상황의 사진과 영상 :'),
    en: prompt('When the problem occurred :', 'Details :', 'Images and video of the issue :'),
    ja: prompt('問題が起きた日時 :', 'くわしい内容 :', '問題がわかる画像や動画 :'),
    es: prompt('Cuándo ocurrió :', 'Detalles :', 'Imágenes y vídeo del problema :'),
    tw: prompt('發生問題的時間：', '詳細情況：', '問題的圖片和影片：'),
    fr: prompt('Quand est-ce arrivé :', 'Détails :', 'Images et vidéo du problème :'),
    de: prompt('Wann es passiert ist :', 'Einzelheiten :', 'Bilder und Video dazu :'),
  },
  IAP: {
    ko: prompt('문의 내용 :', '결제 영수증 캡처 :'),
    en: prompt('Inquiry Content :', 'Purchase receipt capture image :'),
    ja: prompt('お問い合わせ内容 :', '領収書のスクリーンショット :'),
    es: prompt('Tu consulta :', 'Captura del recibo de compra :'),
    tw: prompt('想詢問的內容：', '購買收據的截圖：'),
    fr: prompt('Ta demande :', 'Capture du reçu d’achat :'),
    de: prompt('Dein Anliegen :', 'Bildschirmfoto des Kaufbelegs :'),
  },
};

/**
 * Puts a star before each line and a line break after it. Since the last line ends in a break as
 * well, two results can be set one behind the other.
 */
const notices = (...lines: string[]) => lines.map((line) => `*${line}<br />`).join('');

const ISSUE_NOTICES: Record<LanguageCode, string> = {
  ko: notices(
    '자세히 적어 주시지 않으면 문제를 해결하고 답변드리기 어려울 수 있어요.',
    '문의와 관련된 화면 캡처나 녹화 영상을 첨부해 주시면 더 빨리 확인하고 해결할 수 있어요.',
  ),
  en: notices(
    'Please note that if a detailed explanation is not provided, it may be difficult to resolve the issue and respond.',
    'Attaching screenshots or recordings related to your inquiry can expedite issue identification and resolution',
  ),
  ja: notices(
    'くわしい説明がないと、問題の解決やお返事が難しくなることがあります。',
    'お問い合わせに関するスクリーンショットや録画を添付していただくと、より早く確認、解決できます。',
  ),
  es: notices(
    'Sin una explicación detallada puede ser difícil resolver el problema y responderte.',
    'Si adjuntas capturas o grabaciones de pantalla, lo encontraremos y resolveremos antes.',
  ),
  tw: notices(
    '如果沒有詳細說明，我們可能很難解決問題並回覆你。',
    '附上相關的截圖或錄影，可以更快找出並解決問題。',
  ),
  fr: notices(
    'Sans explication détaillée, il peut être difficile de résoudre le problème et de te répondre.',
    'Des captures ou des enregistrements d’écran nous aident à trouver et à résoudre le problème plus vite.',
  ),
  de: notices(
    'Ohne genaue Beschreibung können wir das Problem vielleicht nicht lösen und dir nicht antworten.',
    'Mit Bildschirmfotos oder -aufnahmen finden und lösen wir das Problem schneller.',
  ),
};

const PURCHASE_NOTICES: Record<LanguageCode, string> = {
  ko: notices(
    '결제 뒤에 생긴 문제라면 결제 영수증을 캡처해서 첨부해 주세요.',
    'iOS 기기에서 인앱 결제를 환불받으시려면, 정책에 따라 Apple에 직접 요청하셔야 해요.',
  ),
  en: notices(
    'If the issue occurred after the purchase, please attach a capture image of the purchase receipt.',
    'If you are using an iOS device and wish to request a refund for an in-app purchase, a direct refund request through Apple is necessary due to policy.',
  ),
  ja: notices(
    '購入後に起きた問題の場合は、領収書のスクリーンショットを添付してください。',
    'iOS端末でのアプリ内課金の返金は、規約により、Appleに直接お申し込みいただく必要があります。',
  ),
  es: notices(
    'Si el problema apareció después de la compra, adjunta una captura del recibo.',
    'Si usas un dispositivo iOS y quieres el reembolso de una compra, sus normas exigen que lo pidas directamente a Apple.',
  ),
  tw: notices(
    '如果問題發生在購買之後，請附上購買收據的截圖。',
    '如果你使用 iOS 裝置，想要申請 App 內購買的退款，依規定需要直接向 Apple 提出。',
  ),
  fr: notices(
    'Si le problème est apparu après l’achat, joins une capture du reçu.',
    'Sur un appareil iOS, le remboursement d’un achat intégré se demande directement à Apple, selon ses règles.',
  ),
  de: notices(
    'Gibt es das Problem seit dem Kauf, häng bitte ein Bildschirmfoto des Kaufbelegs an.',
    'Auf iOS-Geräten musst du die Erstattung eines In-App-Kaufs nach deren Regeln direkt bei Apple beantragen.',
  ),
};

/**
 * The purchase advice comes first, then the general advice, which gives four starred lines in a
 * language, two from each table.
 */
const purchaseNotices = (language: LanguageCode) =>
  PURCHASE_NOTICES[language] + ISSUE_NOTICES[language];

/**
 * DEFAULT and BUG share one table object, so an edit to ISSUE_NOTICES changes both, and IAP
 * through the joined strings. For English IAP, `replace` looks for "resolution" directly before a
 * break and adds a full stop there. It acts on the first match alone and leaves the text as it is
 * when there is none, so a rewording of that sentence has to keep the two in step.
 */
export const MAIL_BODY_NOTICES: ByCategory<string> = {
  DEFAULT: ISSUE_NOTICES,
  BUG: ISSUE_NOTICES,
  IAP: {
    ko: purchaseNotices('ko'),
    en: purchaseNotices('en').replace('resolution<br', 'resolution.<br'),
    ja: purchaseNotices('ja'),
    es: purchaseNotices('es'),
    tw: purchaseNotices('tw'),
    fr: purchaseNotices('fr'),
    de: purchaseNotices('de'),
  },
};

/**
 * `makePolicyHtml` sets this at the end of the mail, after the technical details, and doesn't
 * escape it, so it has to be valid HTML as written. It is the same for every category, so the
 * table is by language only.
 */
export const MAIL_PRIVACY_NOTICES: Record<LanguageCode, string> = {
  ko: '페어로는 이 문의에 담긴 개인정보를 수집하고 이용할 수 있어요. 이 정보는 문제 해결과 답변에 쓰이며, 개인정보 수집에 동의하지 않거나 정보를 제공하지 않으셔도 돼요. 다만 개인정보를 확인할 수 없으면 문제 해결과 답변이 어려울 수 있어요. 개인정보 처리방침은 앱의 [우리 둘 - 내 페어로 정보]에서 볼 수 있어요.',
  en: 'Pairlo may collect and use the personal information included in this inquiry. This information is used for the purpose of resolving issues and responding, and you may refuse to consent to the collection of such personal information or opt out of providing it. However, if personal information is not verified, issue resolution and response may be impossible.',
  ja: 'Pairloは、このお問い合わせに含まれる個人情報を収集し、利用することがあります。情報は問題の解決とお返事のために使います。収集に同意しないことも、提供しないこともできますが、個人情報を確認できない場合、問題の解決やお返事ができないことがあります。',
  es: 'Pairlo puede recoger y usar los datos personales incluidos en esta consulta. Sirven para resolver el problema y responderte. Puedes negarte a que los recojamos o no facilitarlos, pero si no podemos comprobarlos, quizá no podamos resolver el problema ni responderte.',
  tw: 'Pairlo 可能會蒐集並使用這封信中的個人資料，用來解決問題和回覆你。你可以不同意蒐集，也可以不提供；但如果無法確認個人資料，我們可能無法解決問題或回覆。',
  fr: 'Pairlo peut recueillir et utiliser les données personnelles contenues dans cette demande. Elles servent à résoudre le problème et à te répondre. Tu peux refuser leur collecte ou ne pas les fournir ; mais si nous ne pouvons pas les vérifier, il sera peut-être impossible de résoudre le problème et de te répondre.',
  de: 'Pairlo darf die persönlichen Daten aus dieser Anfrage erheben und verwenden. Sie dienen dazu, das Problem zu lösen und dir zu antworten. Du kannst der Erhebung widersprechen oder die Daten weglassen. Können wir sie nicht prüfen, sind Lösung und Antwort aber vielleicht nicht möglich.',
};
