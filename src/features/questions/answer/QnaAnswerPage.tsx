import { useNavigation } from '@react-navigation/native';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnaQuery } from '#/__generated__/QnaQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaQuery } from '#/operations/qna/Qna';
import { QnaAnswerPostOrganizer } from './QnaAnswerPostOrganizer';

export function QnaAnswerPage() {
  const navigation = useNavigation();
  const { qnaId } = usePageParams(ScreenName.QNA_ANSWER_PAGE);
  const qna = useLoadedQuery<QnaQuery>(qnaQuery, { id: qnaId });
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});

  return (
    qna &&
    couple && (
      <QnaAnswerPostOrganizer
        qnaQueryRef={qna}
        coupleQueryRef={couple}
        onClose={() => navigation.goBack()}
      />
    )
  );
}
