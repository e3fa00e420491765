import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { QnaAddQnaBookmarkMutation } from '#/__generated__/QnaAddQnaBookmarkMutation.graphql';
import type { QnaCancelBookmarkMutation } from '#/__generated__/QnaCancelBookmarkMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { ScreenName } from '#/app/routes/routeNames';
import { addQnaBookmarkUpdater } from '#/operations/qna/addQnaBookmarkUpdater';
import { qnaAddQnaBookmarkMutation, qnaCancelQnaBookmarkMutation } from '#/operations/qna/Qna';
import { Alert } from '#/platform/alert';
import { showSnackbar } from '#/platform/snackbar';

type Question = { qnaId: string; qnaTitle: string; qnaNumber: number };

const trackBookmark = (key: EventKey, { qnaId, qnaNumber, qnaTitle }: Question) =>
  track(key, { qna_id: qnaId, qna_number: qnaNumber, qna_text: qnaTitle });

export const useBookmarkUpdate = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [isBookmarkLimitReached, setIsBookmarkLimitReached] = useState(false);
  const [add, isAdding] = useMutation<QnaAddQnaBookmarkMutation>(qnaAddQnaBookmarkMutation);
  const [cancel, isCancelling] = useMutation<QnaCancelBookmarkMutation>(
    qnaCancelQnaBookmarkMutation,
  );

  const openBookmarks = () => {
    navigation.goBack();
    navigation.navigate(ScreenName.QNA_BOOKMARK_LIST_PAGE);
  };

  return {
    isBookmarkLimitReached,
    handleCloseBookmarkLimit: () => setIsBookmarkLimitReached(false),
    isUpdateInFlight: isAdding || isCancelling,

    addQuestionToBookmark(question: Question) {
      const { qnaId: id, qnaNumber: number } = question;
      add({
        variables: { input: { qnaId: id } },
        optimisticResponse: { addQnaBookmark: { qna: { id, number, isBookmarked: true } } },
        updater: addQnaBookmarkUpdater,
        onCompleted() {
          showSnackbar({
            text: t('bookmark.snackbar'),
            hasButton: true,
            onPress: openBookmarks,
          });
          trackBookmark(EventKey.QNA_BOOKMARK_SUCCESS, question);
        },
        onError: explainFailure({
          QA0003: () => setIsBookmarkLimitReached(true),
          CF0001: () =>
            Alert.alert(
              t('errors.bookmarkNetworkIssueTitle'),
              t('errors.bookmarkNetworkIssueDesc'),
            ),
        }),
      });
    },

    removeQuestionFromBookmark(question: Question) {
      cancel({
        variables: { input: { qnaId: question.qnaId } },
        optimisticResponse: {
          cancelQnaBookmark: { qna: { id: question.qnaId, isBookmarked: false } },
        },
        onCompleted: () => trackBookmark(EventKey.QNA_BOOKMARK_CANCEL, question),
        onError: explainFailure(),
      });
    },
  };
};
