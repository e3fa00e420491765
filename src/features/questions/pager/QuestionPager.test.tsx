import { act } from '@testing-library/react';
import { Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import { MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnaQuery } from '#/__generated__/QnaQuery.graphql';
import { navigationRef } from '#/app/routes/navigationRef';
import { ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaQuery } from '#/operations/qna/Qna';
import { QuestionPager } from './QuestionPager';

function TenthQuestion() {
  const { qna } = useLazyLoadQuery<QnaQuery>(qnaQuery, { id: 'tenth' });
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return (
    qna &&
    couple && (
      <QuestionPager
        questions={[qna]}
        coupleFragmentRef={couple}
        onPressEditQnaItem={() => {}}
        onPressComment={() => {}}
        onPressClose={() => {}}
      />
    )
  );
}

function Page() {
  return (
    <Suspense>
      <TenthQuestion />
    </Suspense>
  );
}

test.each([
  { who: 'the two', partner: 'ActiveUserSubset', page: ScreenName.REVIEW_PAGE },
  { who: 'one left alone', partner: 'InactiveUserSubset', page: ScreenName.QNA_SWIPE_LIST_PAGE },
])('the tenth question leads $who to $page', async ({ partner, page }) => {
  const server = await showPage({
    [ScreenName.QNA_SWIPE_LIST_PAGE]: Page,
    [ScreenName.REVIEW_PAGE]: () => null,
  });
  const answer = () =>
    act(async () =>
      server.resolveMostRecentOperation((operation) =>
        MockPayloadGenerator.generate(operation, {
          CoupleNode: () => ({ partner: { subset: { __typename: partner } } }),
          QnaNode: () => ({ number: 10, answerStatus: 'BOTH', generatedAt: '2026-05-04' }),
        }),
      ),
    );
  await answer();
  await answer();
  await press('button', 'Close');
  expect(navigationRef.getCurrentRoute()?.name).toBe(page);
});
