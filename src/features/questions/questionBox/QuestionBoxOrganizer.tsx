import { useFragment } from 'react-relay';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { systemLocale } from '#/locales/i18n';
import { qnaFragment } from '#/operations/qna/Qna';
import { QuestionBox, type QuestionBoxProps } from './QuestionBox';
import { QuestionTranslationBoxOrganizer } from './QuestionTranslationBoxOrganizer';
import { createQuestionInfo } from './questionInfo';

type Props = Omit<QuestionBoxProps, 'questionInfo' | 'renderTrailingNumberBox'> & {
  qnaFragmentRef: QnaFragment$key;
};

/** A question's title, number and date, translatable where phone and couple speak different languages. */
export function QuestionBoxOrganizer({ qnaFragmentRef, ...props }: Props) {
  const qna = useFragment(qnaFragment, qnaFragmentRef);
  const coupleLocale = useGlobalStore((store) => store.coupleLocale);

  if (coupleLocale !== systemLocale) {
    return <QuestionTranslationBoxOrganizer qnaFragmentRef={qnaFragmentRef} {...props} />;
  }
  return (
    <QuestionBox
      questionInfo={createQuestionInfo({ ...qna, questionNumber: qna.number })}
      {...props}
    />
  );
}
