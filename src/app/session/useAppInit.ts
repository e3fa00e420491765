import { useRelayEnvironment } from 'react-relay';
import { commitLocalUpdate, fetchQuery } from 'relay-runtime';
import type { AppInitQuery } from '#/__generated__/AppInitQuery.graphql';
import { appInitQuery } from '#/operations/appInit/AppInit';
import { fetchHome } from './fetchHome';
import { useSessionToken } from './useSessionToken';

/** Loads everything anew, for what changes the couple as a whole. The home page then draws at once. */
export const useAppInit = () => {
  const environment = useRelayEnvironment();
  const [sessionToken] = useSessionToken();

  const appInit = async () => {
    commitLocalUpdate(environment, (store) => store.invalidateStore());
    await fetchQuery<AppInitQuery>(environment, appInitQuery, { skip: !sessionToken }).toPromise();
    await fetchHome(environment);
  };
  return { appInit };
};
