/*
 * Checks that the answer page still offers a working way back when its data fails to load.
 */
import { act } from '@testing-library/react';
import { navigationRef } from '#/app/routes/navigationRef';
import { ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { QnaAnswerPage } from './QnaAnswerPage';

test('a question that can’t be loaded can be left', async () => {
  // The rejected requests are expected to log errors, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation();
  // Home comes first, so that going back has somewhere to lead.
  const server = await showPage({
    Home: () => null,
    [ScreenName.QNA_ANSWER_PAGE]: QnaAnswerPage,
  });
  await act(async () => navigationRef.navigate(ScreenName.QNA_ANSWER_PAGE, { qnaId: 'question' }));
  // Rejects each request pending at this point; act lets the page render the failure before the
  // next step.
  for (const request of server.getAllOperations())
    await act(async () => server.reject(request, new Error('offline')));
  await press('button', 'Back');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});
