import { useEffect, useState } from 'react';
import { type Environment, fetchQuery } from 'relay-runtime';
import type { AppInitQuery } from '../../__generated__/AppInitQuery.graphql';
import { fetchHome } from '../../features/home/fetchHome';
import { appInitQuery } from '../../operations/appInit/AppInit';
import { useDeploymentEnvStore } from '../config/deploymentEnvironment';
import { invalidateGraphqlStore } from '../graphql/environment';
import { languageReady } from '../language/i18n';
import { appUtil } from '../session/appUtil';
import { useSessionToken } from '../session/useSessionToken';
import { UserActivatePage } from './branches';
import { firstRoute } from './firstRoute';
import { NavigatorName, ScreenName } from './routeNames';

type Session = { environment: Environment; sessionToken: string | undefined };

/** Brings what the first screen draws with, so that it shows without a loading animation before it. */
const prepareFirstScreen = async ({ environment, sessionToken }: Session) => {
  await languageReady;
  if (!sessionToken) return;

  // Nearly every session is one that goes on.
  const home = fetchHome(environment);
  const start = await fetchQuery<AppInitQuery>(environment, appInitQuery, {
    skip: false,
  }).toPromise();
  const route = firstRoute(start?.me);
  if (route === ScreenName.USER_ACTIVATE_PAGE) {
    await Promise.all([UserActivatePage.prefetch(), home]);
    // There is no couple yet. Once there is, the home page asks again.
    invalidateGraphqlStore();
  }
  if (route === NavigatorName.TRUNK_STACK) await home;
  // Last, as the former screens change with it.
  if (start?.me?.subset.__typename === 'ActiveUserSubset')
    await appUtil.applyCouple(start.me.subset);
};

/**
 * The stored session with a GraphQL environment of its own. While another one gets ready, the screens of
 * the former stay.
 */
export const useStartedSession = () => {
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  const [sessionToken] = useSessionToken();
  const [started, setStarted] = useState<Session>();

  useEffect(() => {
    let isCurrent = true;
    const session = {
      environment: appUtil.initializeGraphqlEnvironment(deploymentEnv),
      sessionToken,
    };
    prepareFirstScreen(session).then(
      () => {
        if (isCurrent) setStarted(session);
      },
      (error) => {
        if (!isCurrent) return;
        // Thrown while drawing, so that the error screen catches it.
        setStarted(() => {
          throw error;
        });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [deploymentEnv, sessionToken]);

  return started;
};
