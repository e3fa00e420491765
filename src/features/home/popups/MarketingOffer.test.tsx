/*
 * Checks that the offer's request can neither blank the home page nor bring it down: the text must
 * be there while the request is pending and again after it was rejected.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { ScreenName } from '#/app/routes/routeNames';
import { showPage } from '#/app/showPage.testing';
import { MarketingOffer } from './MarketingOffer';

/**
 * An empty object will do, because no answer arrives here and the facts are read only after one
 * has.
 */
const marketingFacts = {} as Parameters<typeof MarketingOffer>[0]['marketingFacts'];

test('the home page stays while the offer loads, and when it fails to', async () => {
  const server = await showPage({
    [ScreenName.HOME_PAGE]: () => (
      <>
        <Text>home</Text>
        <MarketingOffer marketingFacts={marketingFacts} />
      </>
    ),
  });
  await act(async () => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(screen.getByText('home')).toBeTruthy();
  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  expect(screen.getByText('home')).toBeTruthy();
});
