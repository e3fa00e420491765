/*
 * Checks that a refused purchase still shows its message but doesn't navigate once the buyer has
 * gone back to the shop. The shop loads an item and passes its fragment key on, and the test
 * answers the requests one by one, so each answer has to follow the step that sends the request.
 */
import { useNavigation } from '@react-navigation/native';
import { act } from '@testing-library/react';
import { type ComponentType, Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import { MockPayloadGenerator } from 'relay-test-utils';
import type { ObjetItemsQuery } from '#/__generated__/ObjetItemsQuery.graphql';
import { navigationRef } from '#/app/routes/navigationRef';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { objetItemsQuery } from '#/operations/objet/Objet';
import { useSnackbar } from '#/platform/snackbar';
import { Button } from '#/ui/buttons/Button';
import { ObjetPurchasePage } from './ObjetPurchasePage';

function Shop() {
  const navigation = useNavigation();
  const { objetItems } = useLazyLoadQuery<ObjetItemsQuery>(objetItemsQuery, { input: {} });
  const objetItemFragmentKey = objetItems?.edges[0]?.node;
  // Does nothing if the list came back empty, since the purchase page can't do without an item.
  const order = () =>
    objetItemFragmentKey &&
    navigation.navigate(ScreenName.OBJET_PURCHASE_PAGE, {
      objetItemFragmentKey,
      previousScreen: '',
    });
  return <Button title="Order" onPress={order} />;
}

/**
 * Gives each page a boundary of its own, so that one page suspending doesn't blank the other.
 */
const suspended = (Page: ComponentType) => () => (
  <Suspense>
    <Page />
  </Suspense>
);

test('whoever leaves before a refusal comes is led no further back', async () => {
  const server = await showPage({
    [NavigatorName.MAIN_TAB]: () => 'home',
    [ScreenName.SHOP_PAGE]: suspended(Shop),
    [ScreenName.OBJET_PURCHASE_PAGE]: suspended(ObjetPurchasePage),
  });
  // Answers the latest pending request with generated data, and lets the renders that follow
  // finish before the test goes on.
  const answer = () =>
    act(async () =>
      server.resolveMostRecentOperation((operation) => MockPayloadGenerator.generate(operation)),
    );
  await act(async () => navigationRef.navigate(ScreenName.SHOP_PAGE, { tab: 'STYLE' }));
  await answer();
  await press('button', 'Order');
  await answer();

  // Starts the purchase and leaves while it is unanswered, so that the refusal finds the purchase
  // page out of focus.
  await press('button', 'OK');
  await act(async () => navigationRef.goBack());
  // The error code travels as JSON within the message; SP0003 is the case that shows a snackbar
  // and then calls onRefused.
  const refusal = new Error(JSON.stringify({ errorCode: 'SP0003', message: 'no' }));
  await act(async () => server.rejectMostRecentOperation(refusal));
  expect(useSnackbar.getState().shown?.text).toMatch('This is already yours.');
  // A second step back would have left the shop as well.
  expect(navigationRef.getCurrentRoute()?.name).toBe(ScreenName.SHOP_PAGE);
});
