/*
 * Joins two users by a code and brings the app up to date before the page is left. The code goes
 * to the server first; a returned couple is reported to analytics, the app's data is loaded anew,
 * and only then does the caller's `showCouple` run. An answer without a couple shows the
 * wrong-code alert instead.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type {
  UserConnectCoupleMutation,
  UserConnectCoupleMutation$data,
} from '#/__generated__/UserConnectCoupleMutation.graphql';
import { analyticsUserUtil } from '#/app/analytics/analyticsUserUtil';
import { ALL_CLIENTS } from '#/app/analytics/clients';
import { EventKey } from '#/app/analytics/eventNames';
import { explainFailure } from '#/app/errors/explainFailure';
import { offerRestart } from '#/app/errors/offerRestart';
import { useMutation } from '#/app/graphql/useMutation';
import { useAppInit } from '#/app/session/useAppInit';
import { userConnectCoupleMutation } from '#/operations/user/User';
import { Alert } from '#/platform/alert';
import { plainIdOf } from '#/utils/plainIdOf';

export type ConnectedCouple = NonNullable<UserConnectCoupleMutation$data['connectCouple']>;

/**
 * Names the page in the error message only; the server and analytics get the route itself.
 */
const PAGE_OF = { COUPLE_CODE: 'InvitePage', INVITATION: 'InviteAcceptPage' };
type Route = keyof typeof PAGE_OF;

/** `[connect, isConnecting]`: joins the partner by their code; `showCouple` then leaves the page. */
export const useConnectCouple = (
  route: Route,
  showCouple: (couple: ConnectedCouple) => void | Promise<void>,
) => {
  const { t } = useTranslation();
  const { appInit } = useAppInit();
  const [connectCouple, isInFlight] =
    useMutation<UserConnectCoupleMutation>(userConnectCoupleMutation);
  // Covers the time after the mutation has ended, when `isInFlight` is false again but `appInit`
  // or `showCouple` still runs.
  const [isLoadingAnew, setIsLoadingAnew] = useState(false);

  const showWrongCode = () =>
    Alert.alert(t('errors.wrongCodeTitle'), t('couple.error_wrongCoupleCode'));

  // Catches its own failures, as `connect` doesn't wait for it. The couple is already joined by
  // then, so a failure offers a restart rather than the wrong-code alert.
  const enter = async (couple: ConnectedCouple) => {
    tellAnalytics(couple, route);
    setIsLoadingAnew(true);
    try {
      await appInit();
      await showCouple(couple);
    } catch (error) {
      offerRestart(error, `appInit error with in ${PAGE_OF[route]}`);
    }
    setIsLoadingAnew(false);
  };

  const connect = (code: string) => {
    const uniqueCode = code.trim();
    // A code of blanks only trims to nothing and is dropped without an alert.
    if (!uniqueCode || isLoadingAnew) return;
    connectCouple({
      variables: { input: { uniqueCode, route } },
      onCompleted: ({ connectCouple: couple }) => {
        if (couple) enter(couple);
        else showWrongCode();
      },
      onError: explainFailure(showWrongCode),
    });
  };
  return [connect, isInFlight || isLoadingAnew] as const;
};

/**
 * Sends one event for each of the two: the user who entered the code is `user0`, the partner
 * `user1`. The route `COUPLE_CODE` becomes the `connect_type` `couple_code`.
 */
const tellAnalytics = ({ me, partner }: ConnectedCouple, route: Route) => {
  const connectedAs = (userType: string) => ({
    key: EventKey.COUPLE_CONNECT_SUCCESS,
    properties: { connect_type: route.toLowerCase(), user_type: userType },
  });
  analyticsUserUtil.updateUserAndPartnerModifications({
    userModifications: { userId: plainIdOf(me.id), trackEvent: connectedAs('user0') },
    partnerModifications: { userId: plainIdOf(partner?.id), trackEvent: connectedAs('user1') },
    clients: ALL_CLIENTS,
  });
};
