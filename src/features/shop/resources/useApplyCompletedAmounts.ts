import { useRelayEnvironment } from 'react-relay';
import { commitLocalUpdate } from 'relay-runtime';
import { refreshHome } from '#/app/session/refreshHome';
import { addToPurse } from '#/operations/purchase/purchaseUpdaters';

/** Shows what was held back until the user had been told of it, and then whatever the server says. */
export const useApplyCompletedAmounts = () => {
  const environment = useRelayEnvironment();
  return (heldBack: { ruby: number; pebble?: number }) => {
    commitLocalUpdate(environment, (store) => addToPurse(store, heldBack));
    refreshHome(environment);
  };
};
