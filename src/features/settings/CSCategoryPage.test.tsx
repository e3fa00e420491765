/*
 * Opens the support page, answers its query with a made-up couple and presses the bug report row,
 * then checks what comes of it. The cases cover how the mail's subject shortens a nickname, how
 * names are escaped in the mail's HTML, and which buttons appear when no mail account is
 * available.
 */
import { act, screen } from '@testing-library/react';
import { MockPayloadGenerator } from 'relay-test-utils';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { press, showPage } from '#/app/showPage.testing';
import { useSettings } from '#/platform/settings';
import { useLayers } from '#/platform/standIn/layers';
import { CSCategoryPage } from './CSCategoryPage';

// The layers live in a store outside the rendered page, so a mail or dialog left open would still
// be there for the next test.
afterEach(() => useLayers.setState({ layers: [] }));

const reportBug = async ({ nickname = 'Mina', uniqueCode = 'ABCD2345' }) => {
  const server = await showPage({ [ScreenName.CS_CATEGORY_PAGE]: CSCategoryPage });
  await act(async () =>
    server.resolveMostRecentOperation((operation) =>
      MockPayloadGenerator.generate(operation, {
        // The subject holds this createdAt as milliseconds: 2026-01-02T03:04:05Z is 1767323045000.
        CoupleNode: () => ({
          uniqueCode,
          me: {
            createdAt: '2026-01-02T03:04:05.000Z',
            subset: { __typename: 'ActiveUserSubset', nickname },
          },
        }),
      }),
    ),
  );
  await press('button', 'Bug Report');
};

// The expected ends fit a limit of four UTF-16 units that never splits a visible character. The
// thumb with its skin tone takes four units, so after "ab" it would make six and is dropped whole;
// the family alone takes eleven, which leaves nothing.
test.each([
  { nickname: 'Jo', end: 'Jo' },
  { nickname: 'Minerva', end: 'Mine' },
  { nickname: 'ab👍🏽c', end: 'ab' },
  { nickname: 'abc👍', end: 'abc' },
  { nickname: '👩‍👩‍👧‍👦', end: '' },
])('the subject names $nickname by whole letters: "$end"', async ({ nickname, end }) => {
  await reportBug({ nickname });
  expect(
    await screen.findByText(
      `Subject: [Bug Report] Contact Pairlo - [EN] [ios] - 1767323045000${end}`,
    ),
  ).toBeTruthy();
});

// The ampersand has to be escaped before the other characters, or the one in &lt; would be escaped
// again.
test('a name is no part of the mail’s HTML', async () => {
  await reportBug({ nickname: '<img src=x>', uniqueCode: '"&' });
  const html = (await screen.findByTitle('New message')).getAttribute('srcdoc');
  expect(html).toContain('User: &lt;img src=x&gt;<br />');
  expect(html).toContain('Couple Code: &quot;&amp;<br />');
});

// Cancel is pressed in both cases, so for the German couple it is the only button.
test.each([
  { coupleLocale: 'ko', buttons: 2 },
  { coupleLocale: 'de', buttons: 1 },
] as const)(
  'without a mail account, $coupleLocale couples learn where to write',
  async (couple) => {
    useGlobalStore.setState(couple);
    useSettings.setState({ mail: 'unavailable' });
    await reportBug({});
    const alert = await screen.findByRole('alertdialog');
    expect(alert.querySelectorAll('[role=button]')).toHaveLength(couple.buttons);
    await press('button', 'Cancel');
  },
);
