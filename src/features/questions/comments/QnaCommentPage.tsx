import { useNavigation } from '@react-navigation/native';
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { CommentsQuery } from '#/__generated__/CommentsQuery.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnaQuery } from '#/__generated__/QnaQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { commentsQuery } from '#/operations/comment/Comment';
import { RENDER_INIT } from '#/operations/comment/commentModel';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaQuery } from '#/operations/qna/Qna';
import { QnaCommentsPaginationOrganizer } from './QnaCommentsPaginationOrganizer';

export function QnaCommentPage() {
  const { qnaId, shouldRefresh } = usePageParams(ScreenName.QNA_COMMENT_PAGE);
  const qna = useLoadedQuery<QnaQuery>(qnaQuery, { id: qnaId });
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  const comments = useLoadedQuery<CommentsQuery>(
    commentsQuery,
    { input: { qnaId }, first: RENDER_INIT, last: 0 },
    { fetchPolicy: shouldRefresh ? 'network-only' : 'store-or-network' },
  );
  return qna && couple && comments && <Talk qna={qna} couple={couple} comments={comments} />;
}

type TalkProps = {
  qna: PreloadedQuery<QnaQuery>;
  couple: PreloadedQuery<CoupleQuery>;
  comments: PreloadedQuery<CommentsQuery>;
};

function Talk(queries: TalkProps) {
  const navigation = useNavigation();
  const { qna } = usePreloadedQuery<QnaQuery>(qnaQuery, queries.qna);
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, queries.couple);
  const comments = usePreloadedQuery<CommentsQuery>(commentsQuery, queries.comments);
  if (!qna || !couple) throw new Error('There is no such question');

  return (
    <QnaCommentsPaginationOrganizer
      qnaFragmentRef={qna}
      coupleFragmentRef={couple}
      commentsFragmentRef={comments}
      onPressBack={() => navigation.goBack()}
    />
  );
}
