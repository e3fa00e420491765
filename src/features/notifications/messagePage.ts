import { navigationRef } from '../../app/routes/navigationRef';
import { NavigatorName, ScreenName } from '../../app/routes/routeNames';
import { push, replace } from '../../app/routes/stackActions';
import type { FcmData } from './fcmDataType';

type MessagePage =
  | { screen: typeof ScreenName.HOME_PAGE }
  | { screen: typeof ScreenName.QNA_SWIPE_LIST_PAGE; params: { startQnaId: string } }
  | { screen: typeof ScreenName.QNA_COMMENT_PAGE; params: { qnaId: string } };

/** Where a message's news can be seen. Those of features to come have no such page yet. */
export const pageOf = (data: FcmData): MessagePage | undefined => {
  switch (data.fcmUpdateEventType) {
    case 'CONNECT_COUPLE':
    case 'UPDATE_COUPLE':
    case 'INIT_PAIRLO_TIME':
    case 'USE_PAIRLO_TIME_TICKET_ITEM':
    case 'PAIRLO_TIME':
      return { screen: ScreenName.HOME_PAGE };
    case 'CREATE_NEXT_QNA':
    case 'SAVE_QNA_ANSWER':
    case 'EDIT_QNA_ANSWER':
    case 'FORK_QNA_ANSWER':
      return { screen: ScreenName.QNA_SWIPE_LIST_PAGE, params: { startQnaId: data.qnaId } };
    case 'CREATE_QNA_COMMENT':
      return { screen: ScreenName.QNA_COMMENT_PAGE, params: { qnaId: data.qnaId } };
  }
};

/** An open talk shows a new comment by itself. */
export const isInOpenTalk = (data: FcmData) => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return (
    data.fcmUpdateEventType === 'CREATE_QNA_COMMENT' &&
    name === ScreenName.QNA_COMMENT_PAGE &&
    (params as { qnaId: string }).qnaId === data.qnaId
  );
};

/** Whether the page in sight has the news. Open question cards lack the one of a question just opened. */
export const isShown = (data: FcmData) =>
  data.fcmUpdateEventType !== 'CREATE_NEXT_QNA' &&
  data.fcmUpdateEventType !== 'CREATE_QNA_COMMENT' &&
  pageOf(data)?.screen === navigationRef.getCurrentRoute()?.name;

/** Leads there from any page, within the signed-in stack that is there. */
export const openPage = (page: MessagePage) => {
  if (page.screen === ScreenName.HOME_PAGE) {
    const home = { screen: ScreenName.HOME_PAGE, pop: true };
    navigationRef.navigate(
      NavigatorName.MAIN_TAB,
      { screen: NavigatorName.HOME_STACK, params: home },
      { pop: true },
    );
  } else if (navigationRef.getCurrentRoute()?.name === page.screen) {
    navigationRef.dispatch(replace(page.screen, page.params));
  } else {
    navigationRef.dispatch(push(NavigatorName.QNA_STACK, page));
  }
};
