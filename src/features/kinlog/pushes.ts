import { KinlogDiaryPushExtra } from '#/app/notifications/fcmDataType';
import type { MessagePage, Pushes } from '#/app/notifications/pushRow';
import { readExtra } from '#/app/notifications/readExtra';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { eventSnackbar } from '#/features/calendar/eventSnackbar';

type Data = { extra?: string | undefined };

const readEntry = (data: Data) => readExtra(data, KinlogDiaryPushExtra);

const fetch = async (data: Data) => {
  const entry = readEntry(data);
  if (!entry) return [];
  const { kinlogQuery } = await import('#/operations/kinlog/Kinlog');
  return [{ query: kinlogQuery, variables: { input: { id: entry.id } } }];
};

const entryPage = (data: Data): MessagePage | undefined => {
  const entry = readEntry(data);
  return (
    entry && {
      stack: NavigatorName.CALENDAR_STACK,
      screen: ScreenName.KINLOG_CALENDAR_PAGE,
      params: { notiId: entry.id },
    }
  );
};

export const pushes = {
  CREATE_KINLOG_DIARY: {
    fetch,
    page: entryPage,
    text: (data) => eventSnackbar('kinlog.createCalendarEventsTitle', readEntry(data)),
  },
  UPDATE_KINLOG_DIARY: {
    fetch,
    page: entryPage,
    text: (data) => eventSnackbar('kinlog.editScheduleComplete', readEntry(data)),
  },
  DELETE_KINLOG_DIARY: {},
} satisfies Pushes;
