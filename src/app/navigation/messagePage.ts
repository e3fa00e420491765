import type { FcmData } from '#/app/notifications/fcmDataType';
import type { MessagePage } from '#/app/notifications/pushRow';
import { navigationRef } from '#/app/routes/navigationRef';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { push, replace } from '#/app/routes/stackActions';
import { rowOf } from './pushTable';

/** Where a message's news can be seen. */
export const pageOf = (data: FcmData) => rowOf(data).page?.(data);

/** An open talk shows a new comment by itself. */
export const isInOpenTalk = (data: FcmData) => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return (
    data.fcmUpdateEventType === 'CREATE_QNA_COMMENT' &&
    name === ScreenName.QNA_COMMENT_PAGE &&
    (params as { qnaId: string }).qnaId === data.qnaId
  );
};

/**
 * Whether the page in sight has the news. Open question cards lack the one of a question just opened, and a month may
 * show other days.
 */
export const isShown = (data: FcmData) => {
  if (data.fcmUpdateEventType === 'CREATE_NEXT_QNA') return false;
  if (data.fcmUpdateEventType === 'CREATE_QNA_COMMENT') return false;
  const page = pageOf(data);
  const current = navigationRef.getCurrentRoute()?.name;
  return page?.stack === NavigatorName.CALENDAR_STACK
    ? current === ScreenName.CALENDAR_WEEK_PAGE
    : page?.screen === current;
};

/** Leads there from any page, within the signed-in stack that is there. */
export const openPage = ({ stack, ...page }: MessagePage) => {
  if (stack !== NavigatorName.QNA_STACK) {
    const params = { ...page, pop: true };
    navigationRef.navigate(NavigatorName.MAIN_TAB, { screen: stack, params } as never, {
      pop: true,
    });
  } else if (navigationRef.getCurrentRoute()?.name === page.screen) {
    navigationRef.dispatch(replace(page.screen, page.params as never));
  } else {
    navigationRef.dispatch(push(stack, page as never));
  }
};
