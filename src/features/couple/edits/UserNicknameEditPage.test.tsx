/*
 * Runs the nickname page behind the couple info page and works it as a user would, by typing in
 * the text box and pressing OK. The mock server that openPage hands back holds a mutation until
 * the test rejects or resolves it, so the state while saving can be checked too. The table covers
 * what may be confirmed; the last test follows one save through failure, retry and closing.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { navigationRef } from '#/app/routes/navigationRef';
import { ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { NICKNAME_MAX_LENGTH } from '#/rules';
import { UserNicknameEditPage } from './UserNicknameEditPage';

const openPage = async () => {
  const server = await showPage({
    [ScreenName.COUPLE_INFO_PAGE]: () => 'couple',
    [ScreenName.USER_NICKNAME_EDIT_PAGE]: UserNicknameEditPage,
  });
  // Navigating from the couple info page leaves a page below this one for goBack to return to.
  await act(async () =>
    navigationRef.navigate(ScreenName.USER_NICKNAME_EDIT_PAGE, { nickname: 'Mina' }),
  );
  return server;
};
const type = (value: string) =>
  fireEvent.change(screen.getByRole('textbox'), { target: { value } });

// Blank text is wrong, but empty text merely keeps the button off without a warning. 'Mina '
// counts as a change although just a space was added. The emoji is two code points and four UTF-16
// units, so these rows hold only if the limit counts visible characters and not string length.
test.each([
  { text: 'Mina', isReady: false, isWrong: false },
  { text: '', isReady: false, isWrong: false },
  { text: '  ', isReady: false, isWrong: true },
  { text: 'Mina ', isReady: true, isWrong: false },
  { text: '👍🏽'.repeat(NICKNAME_MAX_LENGTH), isReady: true, isWrong: false },
  { text: '👍🏽'.repeat(NICKNAME_MAX_LENGTH + 1), isReady: false, isWrong: true },
])('"$text" in place of "Mina"', async ({ text, isReady, isWrong }) => {
  await openPage();
  type(text);
  const button = screen.getByRole('button', { name: 'OK' });
  expect(button.getAttribute('aria-disabled') === 'true').toBe(!isReady);
  expect(Boolean(screen.queryByText(`Please use up to ${NICKNAME_MAX_LENGTH} characters`))).toBe(
    isWrong,
  );
});

test('a new nickname survives a lost connection and closes the page once it is saved', async () => {
  const server = await openPage();
  type('Mimi ');
  await press('button', 'OK');
  // The second press lands while the first save is still pending and must not send another
  // mutation.
  await press('button', 'OK');
  expect(server.getAllOperations()).toHaveLength(1);
  await act(async () => server.rejectMostRecentOperation(new Error('Failed to fetch')));
  // The page's own button is named OK as well, so the last match is taken to close the failure
  // message.
  await act(async () => screen.getAllByRole('button', { name: 'OK' }).at(-1)?.click());
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('Mimi ');

  await press('button', 'OK');
  const { variables } = server.getMostRecentOperation().request;
  // The trailing space is sent as typed; nothing trims the nickname on the way.
  expect(variables).toEqual({ input: { nickname: 'Mimi ' } });
  await act(async () => server.resolveMostRecentOperation({ data: { updateUser: null } }));
  // The page closes even though updateUser is null, because completion alone counts as saved.
  expect(navigationRef.getCurrentRoute()?.name).toBe(ScreenName.COUPLE_INFO_PAGE);
});
