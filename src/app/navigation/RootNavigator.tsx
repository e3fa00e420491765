/*
 * Leads from the stored session to the first screen. The root waits for the session and provides
 * its Relay environment, the next component reads the start's answer from the store, and the
 * innermost one derives the first route from it, sets the couple up, hides the splash and mounts
 * the navigation container. Resetting is done by key: another user, kind of user or token mounts a
 * new inner navigator, whose mount effects then run again.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { RelayEnvironmentProvider, useRelayEnvironment } from 'react-relay';
import type { AppInitQuery, AppInitQuery$data } from '#/__generated__/AppInitQuery.graphql';
import { errorUtils } from '#/app/errors/errorUtils';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { JoinLater } from '#/app/routes/JoinLater';
import { navigationRef } from '#/app/routes/navigationRef';
import { PageStack } from '#/app/routes/PageStack';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { appUtil } from '#/app/session/appUtil';
import { useGoldDeadline } from '#/app/session/useGoldDeadline';
import { useUnheardParting } from '#/app/session/useUnheardParting';
import { UserActivatePage } from '#/features/onboarding/pages';
import { AuthLandingPage } from '#/features/signIn/AuthLandingPage';
import { pages as webPages } from '#/features/web/pages';
import { prefetchLanguages } from '#/locales/i18n';
import { appInitQuery } from '#/operations/appInit/AppInit';
import { splash } from '#/platform/splash';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { prefetchPicture } from '#/ui/views/prefetchPicture';
import { fetchNextPages } from './fetchNextPages';
import { firstRoute } from './firstRoute';
import { linkingFor } from './linking';
import { TrunkStackNavigator } from './TrunkStackNavigator';
import { useAppLinks } from './useAppLinks';
import { useInvitationLinks } from './useInvitationLinks';
import { useStartedSession } from './useStartedSession';

const pages = {
  [NavigatorName.TRUNK_STACK]: { page: TrunkStackNavigator },
  [ScreenName.USER_ACTIVATE_PAGE]: { page: UserActivatePage },
  [ScreenName.AUTH_LANDING_PAGE]: { page: AuthLandingPage },
  ...webPages,
};

/**
 * The update organizer is fetched by a dynamic import and joins beside the pages, so they don't
 * wait for it.
 */
const loadUpdateOrganizer = async () =>
  (await import('#/app/updates/UpdateOrganizer')).UpdateOrganizer;

const PREFETCH_AFTER_MS = 500;
/** What must show without a connection, and the faces without which a button or a tick is bare at first. */
const soonShown = [
  IMAGES.APP_ERROR,
  ICONS.BACK,
  ICONS.LEAVE,
  ICONS.CHECK,
  IMAGES.BUTTON,
  IMAGES.BUTTON_OUTLINED_LARGE,
  IMAGES.BUTTON_OUTLINED_MEDIUM,
];

/**
 * Drawn both while a session is awaited and while a parting is still to be told.
 */
const waiting = (
  <BackgroundImageView>
    <SuspenseOrganizer.DefaultFallback />
  </BackgroundImageView>
);

/** The screens of the stored session. Another session gets a new environment and new screens. */
export function RootNavigator() {
  const { session, isBehindSplash } = useStartedSession();
  // Behind the splash nothing needs to be drawn; once it is gone, the wait has to show something.
  if (!session) return isBehindSplash ? null : waiting;
  return (
    <RelayEnvironmentProvider environment={session.environment}>
      <SessionNavigator sessionToken={session.sessionToken} />
    </RelayEnvironmentProvider>
  );
}

/**
 * The policy store-only sends no request, so the answer must be in the store before the session is
 * handed out. Without a token the query runs with skip set.
 */
function SessionNavigator({ sessionToken }: { sessionToken: string | undefined }) {
  // The session's start has fetched it.
  const initResponse = useLazyLoadQuery<AppInitQuery>(
    appInitQuery,
    { skip: !sessionToken },
    { fetchPolicy: 'store-only' },
  );
  // For nobody signed in the key is ",,", as join writes undefined as nothing. When a user in
  // onboarding becomes active, the typename in the key changes, and a new navigator opens on the
  // trunk instead of the onboarding page.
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
  // Only the trunk stack is for active users, so the links below are told whether the app has
  // opened there.
  const route = firstRoute(me);
  const hasParted = useUnheardParting(me);
  useCoupleSetup(initResponse);
  useAppLinks(route === NavigatorName.TRUNK_STACK);
  useInvitationLinks(route === NavigatorName.TRUNK_STACK, coupleOf(me)?.uniqueCode);
  // Before the first painting, as all is there to be seen.
  useLayoutEffect(() => splash.hide(), []);
  // The container reports changes of its state but not the first state, so the first page's
  // successors are fetched from here. Languages and pictures follow half a second later, and
  // unmounting before that cancels them.
  useEffect(() => {
    fetchNextPages();
    const timer = setTimeout(() => {
      prefetchLanguages();
      soonShown.forEach(prefetchPicture);
    }, PREFETCH_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // This return has to stay below the hooks, which must run in the same order at each render. It
  // keeps the container from mounting, but the splash has been hidden by then, so the waiting view
  // is seen.
  if (hasParted) return waiting;
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linkingFor(route === NavigatorName.TRUNK_STACK)}
      onStateChange={fetchNextPages}
      documentTitle={{ enabled: false }}
      theme={theme}
    >
      <PageStack pages={pages} first={route} screenOptions={{ animation: 'slide_from_bottom' }} />
      <JoinLater load={loadUpdateOrganizer} props={{}} />
    </NavigationContainer>
  );
}

/**
 * Undefined for nobody and for a user still in onboarding; only an active user has a couple here.
 */
const coupleOf = (me: AppInitQuery$data['me']) =>
  me?.subset.__typename === 'ActiveUserSubset' ? me.subset.couple : undefined;

/**
 * Sets the app up for the couple and repeats that when one of the couple's listed values changes.
 * Without a couple these values are all undefined, and the setup still runs once on mounting.
 */
const useCoupleSetup = (initResponse: AppInitQuery$data) => {
  const environment = useRelayEnvironment();
  const { me, config } = initResponse;
  const { status, locale, startDate, premiumDeadline } = coupleOf(me) ?? {};

  useGoldDeadline(premiumDeadline);

  // An effect event reads the newest answer without being a dependency, so a change elsewhere in
  // the answer doesn't start the setup again. A failure is reported and goes no further, so the
  // screens stay usable.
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

/**
 * The default theme paints an opaque background behind the pages, which would cover whatever lies
 * under the container.
 */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};
