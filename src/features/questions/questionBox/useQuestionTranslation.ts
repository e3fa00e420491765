import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { fetchQuery, useFragment, useRelayEnvironment } from 'react-relay';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import type { TranslateQuestionQuery } from '#/__generated__/TranslateQuestionQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { errorUtils } from '#/app/errors/errorUtils';
import { NoAnswerError, SessionEndedError } from '#/app/errors/failures';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { systemLocale } from '#/locales/i18n';
import { qnaFragment } from '#/operations/qna/Qna';
import { translateQuestionQuery } from '#/operations/translate/Translate';
import { createQuestionInfo } from './questionInfo';
import { useQnaStore } from './useQnaStore';

const TRANSLATION_SERVICE_FAILED = 'QA0002';

export const useQuestionTranslation = (qnaFragmentRef: QnaFragment$key) => {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const qna = useFragment(qnaFragment, qnaFragmentRef);
  const coupleLocale = useGlobalStore((store) => store.coupleLocale);
  const translation = useQnaStore((store) => store.translatedQuestionMapper[qna.id]);
  const isTranslated = useQnaStore((store) => store.isTranslatedMapper[qna.id] ?? false);
  const setTranslatedQuestion = useQnaStore((store) => store.setTranslatedQuestion);
  const setIsTranslated = useQnaStore((store) => store.setIsTranslated);
  const [isLoading, setIsLoading] = useState(false);
  const [translationError, setTranslationError] = useState<{ title: string; message: string }>();

  const trackTranslation = (key: EventKey, properties = {}) =>
    track(key, {
      qna_number: qna.number,
      qna_id: qna.id,
      qna_text: qna.title,
      real_locale: systemLocale,
      locale: coupleLocale,
      ...properties,
    });

  const handleError = (error: Error) => {
    setIsLoading(false);
    if (!(error instanceof SessionEndedError)) tellFailure(error);
  };
  const tellFailure = (error: Error) =>
    errorUtils.handleCustomError((failure) => {
      const code = failure.isCustomError ? failure.error.errorCode : undefined;
      trackTranslation(EventKey.QNA_TRANSLATE_FAIL, {
        fail_reason:
          code === TRANSLATION_SERVICE_FAILED
            ? 'CANNOT_TRANSLATE_WITH_GOOGLE_API_ERROR'
            : code
              ? `unknown error code ${code}`
              : JSON.stringify({ message: String(failure.error) }),
      });
      const reason =
        error instanceof NoAnswerError ? 'trouble.noConnection' : 'errors.undefinedError';
      setTranslationError({
        title: t('errors.oops'),
        message: (failure.isCustomError && failure.error.message) || t(reason),
      });
    })(error);

  const requestTranslation = () =>
    fetchQuery<TranslateQuestionQuery>(environment, translateQuestionQuery, {
      input: { qnaId: qna.id, userLocale: systemLocale },
    }).subscribe({
      start: () => {
        setIsLoading(true);
        trackTranslation(EventKey.QNA_TRANSLATE_PAGEVIEW);
      },
      next: ({ translateQuestion: translation }) => {
        const question = translation ?? '';
        setTranslatedQuestion({ id: qna.id, question });
        setIsTranslated({ id: qna.id, isTranslated: true });
        trackTranslation(EventKey.QNA_TRANSLATE_SUCCESS, { translated_qna_text: question });
      },
      complete: () => setIsLoading(false),
      error: handleError,
    });

  return {
    isLoading,
    isTranslated,
    questionInfo: createQuestionInfo({
      ...qna,
      title: (isTranslated && translation) || qna.title,
      questionNumber: qna.number,
    }),
    handleToggleTranslate: () => {
      if (translation) setIsTranslated({ id: qna.id, isTranslated: !isTranslated });
      else requestTranslation();
    },
    translationError,
    handleResetError: () => setTranslationError(undefined),
  };
};
