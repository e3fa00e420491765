/*
 * Describes three kinds of push message: which queries are fetched, which page opens and what else
 * happens. Two entries share one base object, so a change to it reaches both, and one of these
 * adds a refresh of the bag. The third is written out on its own, since it fetches less and tracks
 * its arrival.
 */
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import type { MessagePage, Pushes } from '#/app/notifications/pushRow';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { coupleQuery } from '#/operations/couple/Couple';
import { invalidateBag } from '#/operations/item/invalidateBag';
import { userMetadataQuery } from '#/operations/user/User';

const home = (): MessagePage => ({
  stack: NavigatorName.HOME_STACK,
  screen: ScreenName.HOME_PAGE,
});
const newTime = {
  isHistory: true,
  fetch: async () => [{ query: coupleQuery }, { query: userMetadataQuery }],
  page: home,
} as const;

export const pushes = {
  INIT_PAIRLO_TIME: newTime,
  USE_PAIRLO_TIME_TICKET_ITEM: { ...newTime, change: invalidateBag },
  PAIRLO_TIME: {
    isHistory: true,
    fetch: async () => [{ query: userMetadataQuery }],
    page: home,
    onArrival: ({ qnaAnswerStatus }, way) =>
      track(EventKey.PAIRLO_TIME_ALARM_GET_SUCCESS, {
        alarm_type: way,
        answer_status: qnaAnswerStatus,
      }),
  },
} satisfies Pushes;
