import { act, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import { MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnaQuery } from '#/__generated__/QnaQuery.graphql';
import type { QnasQuery } from '#/__generated__/QnasQuery.graphql';
import { navigationRef } from '#/app/routes/navigationRef';
import { ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaQuery, qnasQuery } from '#/operations/qna/Qna';
import { QnaListSwipeOrganizer } from './QnaListSwipeOrganizer';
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

function ListFromOldQuestion() {
  const qnas = useLazyLoadQuery<QnasQuery>(qnasQuery, { first: 1, last: 0 });
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return (
    couple && (
      <QnaListSwipeOrganizer
        startQnaId="Old?"
        qnasFragmentRef={qnas}
        coupleFragmentRef={couple}
        onPressEditQnaItem={() => {}}
        onPressComment={() => {}}
        onPressClose={() => {}}
      />
    )
  );
}

test.each([
  { what: 'the question asked for, however old it is', isLost: false, opened: 'Old?' },
  { what: 'the newest one if that can’t be loaded', isLost: true, opened: 'New?' },
])('the pager opens on $what', async ({ isLost, opened }) => {
  const server = await showPage({
    [ScreenName.QNA_SWIPE_LIST_PAGE]: () => (
      <Suspense>
        <ListFromOldQuestion />
      </Suspense>
    ),
  });
  const answer = (title: string) =>
    act(async () =>
      server.resolveMostRecentOperation((operation) =>
        MockPayloadGenerator.generate(operation, {
          QnaNode: () => ({ id: title, title, generatedAt: '2026-05-04' }),
        }),
      ),
    );
  await answer('New?');
  await answer('New?');
  if (isLost) await act(async () => server.rejectMostRecentOperation(new Error('lost')));
  else await answer('Old?');
  expect(screen.getByText(opened)).toBeTruthy();
});
