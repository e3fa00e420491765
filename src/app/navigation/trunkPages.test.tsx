import { CommonActions } from '@react-navigation/native';
import { act } from '@testing-library/react';
import { navigationRef } from '#/app/routes/navigationRef';
import { PageStack } from '#/app/routes/PageStack';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { trunkPages } from './trunkPages';

const Home = () => null;
const pages = { [ScreenName.HOME_PAGE]: { page: Home }, ...trunkPages };
const Trunk = () => <PageStack pages={pages} first={ScreenName.HOME_PAGE} />;
const answer = { screen: ScreenName.QNA_ANSWER_PAGE, params: { qnaId: 'question' } };

test.each([
  [NavigatorName.QNA_STACK, answer],
  [ScreenName.PAIRLO_TIME_PAGE],
  [ScreenName.PET_EVOLVE_PAGE],
  [ScreenName.DIARY_LIST_PAGE],
])('%s can be left if it can’t be loaded', async (name, params = undefined) => {
  jest.spyOn(console, 'error').mockImplementation();
  await pages[name]?.page.prefetch?.();
  const server = await showPage({ Trunk });
  await act(async () => navigationRef.dispatch(CommonActions.navigate(name, params)));
  await act(async () => {
    while (server.getAllOperations().length) server.rejectMostRecentOperation(new Error('offline'));
  });
  await press('button', 'Back');
  expect(navigationRef.getCurrentRoute()?.name).toBe(ScreenName.HOME_PAGE);
});
