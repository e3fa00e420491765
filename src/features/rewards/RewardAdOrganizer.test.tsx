import { act, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import { MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { AD_PEBBLES, ADS_A_DAY } from '#/rules';
import '#/locales/i18n';
import { press, showPage } from '#/app/showPage.testing';
import { coupleQuery } from '#/operations/couple/Couple';
import { tellOfAd } from '#/platform/ads.testing';
import { RewardAdOrganizer } from './RewardAdOrganizer';

jest.mock('#/platform/ads', () => jest.requireActual('#/platform/ads.testing'));

function ShopPage() {
  return (
    <Suspense>
      <Shop />
    </Suspense>
  );
}

function Shop() {
  useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return <RewardAdOrganizer currentScreen="ShopPage" />;
}

test('a watched ad brings pebbles and is counted once, whatever else arrives', async () => {
  const server = await showPage({ ShopPage });
  const answer = (pebble: number) =>
    act(async () =>
      server.resolveMostRecentOperation((operation) =>
        MockPayloadGenerator.generate(operation, {
          CoupleNode: () => ({ id: 'couple', status: 'CONNECTED', pebble }),
          UserStatusNode: () => ({ remainAdRewardCount: 7 }),
        }),
      ),
    );
  await answer(100);
  await answer(100);
  await press('button', `7 / ${ADS_A_DAY}`);
  await tellOfAd({ type: 'opened' });
  await tellOfAd({ type: 'earned' });
  await press('button', 'OK');
  const next = screen.getByRole('button', { name: `6 / ${ADS_A_DAY}` });
  // Its pebbles would be taken for those that are still on their way.
  expect(next).toHaveProperty('ariaDisabled', 'true');
  await answer(100 + AD_PEBBLES);
  expect(screen.getByRole('button', { name: `6 / ${ADS_A_DAY}` })).toBe(next);
  expect(next).not.toHaveProperty('ariaDisabled', 'true');
});
