import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import type { HomeStatus } from './homeStatusRules';
import type { HomePopup } from './popups/HomePopups';

type Options = {
  status: HomeStatus;
  openPopup: (popup: HomePopup) => void;
  openNextQuestion: () => void;
  /** What there is to do may be out of date. */
  isRefetching: boolean;
};

/**
 * `[press, isWaiting]`: does what the home page says there is to do. While that is being asked for, the press waits for
 * the answer, unless its user leaves the page.
 */
export const useStatusPress = ({ status, openPopup, openNextQuestion, isRefetching }: Options) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isWaiting, setIsWaiting] = useState(false);
  const openQuestions = () =>
    navigation.navigate(NavigatorName.QNA_STACK, {
      screen: ScreenName.QNA_SWIPE_LIST_PAGE,
      params: {},
    });
  const actions: Record<HomeStatus, () => void> = {
    needConnect: () => navigation.navigate(ScreenName.INVITATION_QNA_PAGE),
    celebrateConnection: () => openPopup('welcomePebbles'),
    canAttend: () => openPopup('dailyPebbles'),
    needPairloTime: () => navigation.navigate(ScreenName.PAIRLO_TIME_PAGE),
    canEvolution: () => navigation.navigate(ScreenName.PET_EVOLVE_PAGE),
    newQuestion: openNextQuestion,
    completeQuestion: openQuestions,
    showQuestion: openQuestions,
  };
  const act = useEffectEvent(() => actions[status]());
  useEffect(() => {
    if (!isWaiting || (isFocused && isRefetching)) return;
    setIsWaiting(false);
    if (isFocused) act();
  }, [isWaiting, isFocused, isRefetching]);

  const press = () => (isRefetching ? setIsWaiting(true) : actions[status]());
  return [press, isWaiting] as const;
};
