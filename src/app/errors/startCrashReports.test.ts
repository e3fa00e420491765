/*
 * Checks what `beforeBreadcrumb` leaves of a request's variables: none for a sign-in, no tokens
 * elsewhere, and longer texts cut to their outer letters.
 */
import { beforeBreadcrumb } from './startCrashReports';

test.each([
  ['UserSignInMutation', { input: { provider: 'GOOGLE', idToken: 'secret' } }, undefined],
  [
    'UserUpdateFcmTokenMutation',
    { input: { fcmToken: 'secret', route: 'INVITATION' } },
    { input: { route: 'INVITATION' } },
  ],
  [
    'QnaSaveQnaAnswerMutation',
    { input: { id: 'qna', text: 'I love you, too' } },
    { input: { id: 'qna', text: 'I...o' } },
  ],
  ['QnaSaveQnaAnswerMutation', { input: { text: 'I do!' } }, { input: { text: 'I do!' } }],
])('a crash report on %s tells of %j only %j', (name, variables, told) => {
  const { data } = beforeBreadcrumb({ category: 'NETWORK_START', data: { name, variables } });
  // `toEqual` takes a missing key for `undefined`, which fits the sign-in, where `variables` is
  // dropped.
  expect(data).toEqual({ name, variables: told });
});
