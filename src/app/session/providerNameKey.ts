import type { TextKey } from '#/locales/i18n';

const names: Record<string, TextKey> = {
  apple: 'social.apple',
  google: 'social.google',
  kakao: 'social.kakaotalk',
  facebook: 'social.facebook',
  line: 'social.line',
};

/** The text key of a sign-in provider's name; the id comes from storage and may be none that is offered today. */
export const providerNameKey = (id: string | undefined) =>
  id && Object.hasOwn(names, id) ? names[id] : undefined;
