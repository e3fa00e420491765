const ADDRESS = process.env.EXPO_PUBLIC_SUPPORT_MAIL ?? 'support@pairlo.example';

/** Korean, English, Japanese and Chinese couples each have a mail box of their own; the others share one. */
export const supportMail = (language: string): string =>
  ['ko', 'en', 'ja', 'tw'].includes(language) ? ADDRESS.replace('@', `.${language}@`) : ADDRESS;
