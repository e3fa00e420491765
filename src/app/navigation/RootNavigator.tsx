import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { RelayEnvironmentProvider, useLazyLoadQuery, useRelayEnvironment } from 'react-relay';
import type { AppInitQuery, AppInitQuery$data } from '../../__generated__/AppInitQuery.graphql';
import { AuthLandingPage } from '../../features/accounts/AuthLandingPage';
import { appInitQuery } from '../../operations/appInit/AppInit';
import { splash } from '../../platform/splash';
import { IMAGES } from '../../ui/pictures/images';
import { prefetchPicture } from '../../ui/views/prefetchPicture';
import { errorUtils } from '../errors/errorUtils';
import { useInvitationLinks } from '../invitation/useInvitationLinks';
import { prefetchLanguages } from '../language/i18n';
import { appUtil } from '../session/appUtil';
import {
  CoupleConnectPage,
  InvitePage,
  PairloTimePage,
  QnaStackNavigator,
  UserActivatePage,
} from './branches';
import { firstRoute } from './firstRoute';
import { linkingFor } from './linking';
import { navigationRef } from './navigationRef';
import { NO_HEADER } from './noHeader';
import { PageToCome } from './PageToCome';
import { NavigatorName, ScreenName } from './routeNames';
import { TrunkStackNavigator } from './TrunkStackNavigator';
import { useStartedSession } from './useStartedSession';

const Stack = createNativeStackNavigator();

/** What the user may open next; fetched while they look at the first screen. */
const NEXT = {
  [ScreenName.AUTH_LANDING_PAGE]: [UserActivatePage],
  [ScreenName.USER_ACTIVATE_PAGE]: [CoupleConnectPage],
  [NavigatorName.TRUNK_STACK]: [QnaStackNavigator, PairloTimePage, CoupleConnectPage, InvitePage],
};
const PREFETCH_AFTER_MS = 500;

/** The screens of the stored session. Another session gets a new environment and new screens. */
export function RootNavigator() {
  const session = useStartedSession();
  if (!session) return null;
  return (
    <RelayEnvironmentProvider environment={session.environment}>
      <SessionNavigator sessionToken={session.sessionToken} />
    </RelayEnvironmentProvider>
  );
}

function SessionNavigator({ sessionToken }: { sessionToken: string | undefined }) {
  // The session's start has fetched it.
  const initResponse = useLazyLoadQuery<AppInitQuery>(
    appInitQuery,
    { skip: !sessionToken },
    { fetchPolicy: 'store-only' },
  );
  const { me } = initResponse;
  return (
    <Navigator
      key={[me?.id, me?.subset.__typename, sessionToken].join()}
      initResponse={initResponse}
    />
  );
}

function Navigator({ initResponse }: { initResponse: AppInitQuery$data }) {
  const { me } = initResponse;
  const route = firstRoute(me);
  useSessionStart(initResponse);
  useInvitationLinks(route === NavigatorName.TRUNK_STACK);
  // Before the first painting, as all is there to be seen.
  useLayoutEffect(() => splash.hide(), []);
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const page of NEXT[route]) page.prefetch();
      prefetchLanguages();
      prefetchPicture(IMAGES.APP_ERROR);
    }, PREFETCH_AFTER_MS);
    return () => clearTimeout(timer);
  }, [route]);

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linkingFor(route === NavigatorName.TRUNK_STACK)}
      documentTitle={{ enabled: false }}
      theme={theme}
    >
      <Stack.Navigator
        initialRouteName={route}
        screenOptions={{ ...NO_HEADER, animation: 'slide_from_bottom' }}
      >
        <Stack.Screen name={NavigatorName.TRUNK_STACK} component={TrunkStackNavigator} />
        <Stack.Screen name={ScreenName.USER_ACTIVATE_PAGE} component={UserActivatePage} />
        <Stack.Screen name={ScreenName.AUTH_LANDING_PAGE} component={AuthLandingPage} />
        <Stack.Screen name={ScreenName.WEB_PAGE} component={PageToCome} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const useSessionStart = (initResponse: AppInitQuery$data) => {
  const environment = useRelayEnvironment();
  const { me, config } = initResponse;
  const { status, locale, startDate, premiumDeadline } =
    me?.subset.__typename === 'ActiveUserSubset' ? me.subset.couple : {};

  const start = useEffectEvent(async () => {
    try {
      await appUtil.initialize({ environment, data: initResponse });
    } catch (error) {
      errorUtils.capture({ error, message: 'appUtil.initialize error' });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes what the start sets up, also when the partner has changed it.
  useEffect(() => {
    start();
  }, [me?.id, status, locale, startDate, premiumDeadline, config, environment]);
};

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};
