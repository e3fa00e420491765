import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type {
  UserConnectCoupleMutation,
  UserConnectCoupleMutation$data,
} from '../../../__generated__/UserConnectCoupleMutation.graphql';
import { Airbridge, GoogleAnalytics, Hackle, Notifly } from '../../../app/analytics/clients';
import { EventKey } from '../../../app/analytics/eventNames';
import { errorUtils } from '../../../app/errors/errorUtils';
import { useMutation } from '../../../app/graphql/useMutation';
import { CoupleWelcomePage } from '../../../app/navigation/branches';
import { NavigatorName, ScreenName } from '../../../app/navigation/routeNames';
import { useAppInit } from '../../../app/session/useAppInit';
import { userConnectCoupleMutation } from '../../../operations/user/User';
import { Alert } from '../../../platform/alert';
import { updates } from '../../../platform/updates';
import { analyticsUserUtil } from './analyticsUserUtil';

type Couple = NonNullable<UserConnectCoupleMutation$data['connectCouple']>;

/** `[connect, isConnecting]`: joins the partner by their code, then greets both. */
export const useConnectCouple = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { appInit } = useAppInit();
  const [connectCouple, isInFlight] =
    useMutation<UserConnectCoupleMutation>(userConnectCoupleMutation);
  const [isLoadingAnew, setIsLoadingAnew] = useState(false);

  const showWrongCode = () =>
    Alert.alert(t('errors.wrongCodeTitle'), t('couple.error_wrongCoupleCode'));

  const enter = async (couple: Couple) => {
    tellAnalytics(couple);
    setIsLoadingAnew(true);
    try {
      await Promise.all([appInit(), CoupleWelcomePage.prefetch()]);
      // The same stack with other pages: so the browser forgets those that led here.
      navigation.dispatch((state) =>
        CommonActions.reset({ ...state, ...welcomeAboveHome(couple) } as typeof state),
      );
    } catch (error) {
      errorUtils.capture({ error, message: 'appInit error with in InvitePage' });
      Alert.alert(t('errors.undefinedError'), '', [
        { text: t('common.confirm'), onPress: updates.restart },
      ]);
    }
    setIsLoadingAnew(false);
  };

  const connect = (code: string) => {
    const uniqueCode = code.trim();
    if (!uniqueCode || isLoadingAnew) return;
    connectCouple({
      variables: { input: { uniqueCode, route: 'COUPLE_CODE' } },
      onCompleted: ({ connectCouple: couple }, errors) => {
        if (couple && !errors?.length) enter(couple);
        else showWrongCode();
      },
      onError: showWrongCode,
    });
  };
  return [connect, isInFlight || isLoadingAnew] as const;
};

const nicknameOf = (user: Couple['me'] | Couple['partner']) =>
  user?.subset.__typename === 'ActiveUserSubset' ? user.subset.nickname : '';

const welcomeAboveHome = ({ me, partner }: Couple) => ({
  index: 1,
  routes: [
    {
      name: NavigatorName.MAIN_TAB,
      params: { screen: NavigatorName.HOME_STACK, params: { screen: ScreenName.HOME_PAGE } },
    },
    {
      name: ScreenName.COUPLE_WELCOME_PAGE,
      params: { myNickname: nicknameOf(me), partnerNickname: nicknameOf(partner) },
    },
  ],
});

/** A global id is the Base64 text of "Type:id"; the services know the plain id. */
const plainIdOf = (user: { id: string } | null | undefined) =>
  user ? (atob(user.id).split(':')[1] ?? '') : '';

const tellAnalytics = ({ me, partner }: Couple) => {
  const connectedAs = (userType: string) => ({
    key: EventKey.COUPLE_CONNECT_SUCCESS,
    properties: { connect_type: 'couple_code', user_type: userType },
  });
  analyticsUserUtil.updateUserAndPartnerModifications({
    userModifications: { userId: plainIdOf(me), trackEvent: connectedAs('user0') },
    partnerModifications: { userId: plainIdOf(partner), trackEvent: connectedAs('user1') },
    clients: [Airbridge, GoogleAnalytics, Hackle, Notifly],
  });
};
