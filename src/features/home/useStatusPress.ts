import { useNavigation } from '@react-navigation/native';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import type { HomeStatus } from './homeStatusRules';
import type { HomePopup } from './popups/HomePopups';

type Options = {
  status: HomeStatus;
  openPopup: (popup: HomePopup) => void;
  openNextQuestion: () => void;
};

/** Does what the home page says there is to do. */
export const useStatusPress = ({ status, openPopup, openNextQuestion }: Options) => {
  const navigation = useNavigation();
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
  return actions[status];
};
