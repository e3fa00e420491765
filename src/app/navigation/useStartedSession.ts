import { useEffect, useState } from 'react';
import { type Environment, fetchQuery } from 'relay-runtime';
import type { AppInitQuery } from '#/__generated__/AppInitQuery.graphql';
import {
  type DeploymentEnvironment,
  useDeploymentEnvStore,
} from '#/app/config/deploymentEnvironment';
import { invalidateGraphqlStore } from '#/app/graphql/environment';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { appUtil } from '#/app/session/appUtil';
import { fetchHome } from '#/app/session/fetchHome';
import { useSessionToken } from '#/app/session/useSessionToken';
import { UserActivatePage } from '#/features/onboarding/pages';
import { languageReady } from '#/locales/i18n';
import { appInitQuery } from '#/operations/appInit/AppInit';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { fontsReady } from '#/ui/theme/fonts';
import { firstRoute } from './firstRoute';

type Session = { environment: Environment; sessionToken: string | undefined };

/** Brings what the first screen draws with, so that it shows without a loading animation before it. */
const prepareFirstScreen = async ({ environment, sessionToken }: Session) => {
  if (!sessionToken) {
    await Promise.all([languageReady, fontsReady]);
    return;
  }
  // Nearly every session is one that goes on.
  const home = fetchHome(environment);
  const [start] = await Promise.all([
    fetchQuery<AppInitQuery>(environment, appInitQuery, { skip: false }).toPromise(),
    languageReady,
    fontsReady,
  ]);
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

type Start = { session: Session; preparation: Promise<void>; isPrepared: boolean };

const begin = (deploymentEnv: DeploymentEnvironment, sessionToken: string | undefined): Start => {
  const environment = appUtil.initializeGraphqlEnvironment(deploymentEnv, sessionToken);
  const session = { environment, sessionToken };
  return { session, preparation: prepareFirstScreen(session), isPrepared: false };
};

/** What the app starts with, until its screens have taken it over. */
let firstStart: Start | undefined;

/** Asks for the first screen's data before anything is drawn. */
export const startSession = () => {
  const { deploymentEnv } = useDeploymentEnvStore.getState();
  const first = begin(deploymentEnv, keyValueStorage.getString(STORAGE.SESSION_TOKEN));
  first.preparation.then(
    () => {
      first.isPrepared = true;
    },
    // The hook throws it where a screen can show it.
    () => {},
  );
  firstStart = first;
};

/**
 * The stored session with a GraphQL environment of its own. After a sign-out, the former stays until the next one is
 * ready; after a sign-in it doesn't, or the user could sign in twice.
 */
export const useStartedSession = () => {
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  const [sessionToken] = useSessionToken();
  const [isFirst] = useState(() => firstStart !== undefined);
  const [started, setStarted] = useState(() =>
    firstStart?.isPrepared ? firstStart.session : undefined,
  );

  useEffect(() => {
    let isCurrent = true;
    const { session, preparation } = firstStart ?? begin(deploymentEnv, sessionToken);
    firstStart = undefined;
    preparation.then(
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

  const isSigningIn = sessionToken !== undefined && sessionToken !== started?.sessionToken;
  return {
    session: isSigningIn ? undefined : started,
    isBehindSplash: isFirst && !started,
  };
};
