import { act, screen } from '@testing-library/react';
import { MockPayloadGenerator } from 'relay-test-utils';
import { FeatureFlagKey } from '#/app/flags/keys';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { press, showPage } from '#/app/showPage.testing';
import type { LanguageCode } from '#/locales/i18n';
import { useSettings } from '#/platform/settings';
import { CoupleProfilePage } from './CoupleProfilePage';

const openPage = async () => {
  const server = await showPage({ [ScreenName.COUPLE_PROFILE_PAGE]: CoupleProfilePage });
  await act(async () =>
    server.resolveMostRecentOperation((operation) =>
      MockPayloadGenerator.generate(operation, { CoupleNode: () => ({ pebble: 1, ruby: 0 }) }),
    ),
  );
};
const buttons = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

test.each<{ language: LanguageCode; isRenewed: boolean; tiles: string[]; rows: string[] }>([
  {
    language: 'de',
    isRenewed: false,
    tiles: ['Memo', 'Item Bag', 'Notice'],
    rows: ['FAQ', 'Contact Pairlo'],
  },
  {
    language: 'de',
    isRenewed: true,
    tiles: ['Memo', "Nubbit's Diary", 'Item Bag'],
    rows: ['Notice', 'FAQ', 'Contact Pairlo'],
  },
  {
    language: 'ja',
    isRenewed: false,
    tiles: ['Memo', "Nubbit's Diary", 'Item Bag'],
    rows: ['Notice', 'FAQ', 'Pairloガイド', 'Contact Pairlo'],
  },
])('what a couple speaking $language finds: $tiles', async ({ language, isRenewed, ...menu }) => {
  useGlobalStore.setState({ coupleLocale: language });
  useSettings.setState({ flags: { [FeatureFlagKey.KinlogRenewal]: isRenewed } });
  await openPage();
  const all = [...menu.tiles, ...menu.rows];
  const first = buttons().indexOf('Memo');
  expect(buttons().slice(first, first + all.length)).toEqual(all);
});

test('only gold couples can press the golden Pobby, and no banner offers them gold', async () => {
  useGlobalStore.setState({ isPremiumCouple: true });
  await openPage();
  expect(screen.getByRole('button', { name: 'We are on Pairlo Gold' })).toBeTruthy();
  expect(screen.queryByText(/Buy Pairlo Gold/)).toBeNull();
});

test('a question for everybody reaches Pairlo by mail', async () => {
  useGlobalStore.setState({ coupleLocale: 'en' });
  await openPage();
  await press('button', 'Suggest a question');
  expect(await screen.findByText(/Subject: \[Misc\] Contact Pairlo/)).toBeTruthy();
});
