/*
 * Watches the couple's locale in the Relay store and, when it differs from the language in use,
 * switches texts, reminders and cached data over to it.
 */
import { useEffect } from 'react';
import type { useCoupleLanguageQuery as CoupleLanguageQuery } from '#/__generated__/useCoupleLanguageQuery.graphql';
import { errorUtils } from '#/app/errors/errorUtils';
import { refreshGraphqlStore } from '#/app/graphql/environment';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { kinlogNotificationService } from '#/features/calendar/reminders/kinlogNotificationService';
import { i18n, type LanguageCode, toLanguageCode } from '#/locales/i18n';
import { coupleLanguageQuery } from '#/operations/hooks/useCoupleLanguage';

/**
 * The store's locale is set only after both awaits. If one of them fails, it keeps the former
 * language and the error is captured.
 */
const speak = async (language: LanguageCode) => {
  await i18n.changeLanguage(language);
  await kinlogNotificationService.clearTriggerNotificationsByLanguage(language);
  useGlobalStore.getState().setCoupleLocale(language);
  // Questions, pets and furniture came with texts in the former language.
  refreshGraphqlStore();
};

/** Has this phone speak the couple's language as soon as either partner has changed it. */
export const useCoupleLanguage = () => {
  // Store-only sends no request, so the locale changes here when other queries or mutations write
  // it.
  const { couple } = useLazyLoadQuery<CoupleLanguageQuery>(
    coupleLanguageQuery,
    {},
    { fetchPolicy: 'store-only' },
  );
  const locale = couple?.locale;
  useEffect(() => {
    if (!locale) return;
    const language = toLanguageCode(locale);
    // Read without subscribing, so that only a new locale runs the effect.
    if (language === useGlobalStore.getState().coupleLocale) return;
    speak(language).catch((error) => errorUtils.capture({ error, message: 'couple language' }));
  }, [locale]);
};
