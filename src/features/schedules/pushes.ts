import { string, type } from 'superstruct';
import type { MessagePage, Pushes } from '#/app/notifications/pushRow';
import { readExtra } from '#/app/notifications/readExtra';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { eventSnackbar, shortTitle } from '#/features/calendar/eventSnackbar';
import { updateReminder } from '#/features/calendar/reminders/updateReminder';
import { i18n } from '#/locales/i18n';

type Data = { extra?: string | undefined; title?: string | undefined; body?: string | undefined };

const readSchedule = (data: Data) => readExtra(data, type({ title: string(), startAt: string() }));

/** The lists in use show what has changed. */
const fetch = async () => {
  const [{ calendarsQuery }, { openCalendars }] = await Promise.all([
    import('#/operations/calendar/Calendar'),
    import('#/operations/calendar/openCalendars'),
  ]);
  return openCalendars
    .getVariablesList()
    .map((variables) => ({ query: calendarsQuery, variables }));
};

const month = (data: Data): MessagePage | undefined => {
  const schedule = readSchedule(data);
  return (
    schedule && {
      stack: NavigatorName.CALENDAR_STACK,
      screen: ScreenName.CALENDAR_MONTH_PAGE,
      params: { notiDate: schedule.startAt },
    }
  );
};

/** Of a schedule for many days only the first message has words. */
const textBelow =
  (heading: Parameters<typeof eventSnackbar>[0]) =>
  (data: Data): string | undefined =>
    data.title && data.body ? eventSnackbar(heading, readSchedule(data)) : undefined;

export const pushes = {
  FORK_CALENDAR: {
    page: month,
    text: (data, partner) => {
      const schedule = readSchedule(data);
      return (
        schedule &&
        i18n.t('kinlog.notiScheduleReceived', {
          eventTitle: shortTitle(schedule),
          partner: partner ?? i18n.t('sp0207.nickname'),
        })
      );
    },
  },
  CREATE_CALENDAR: {
    onArrival: updateReminder,
    fetch,
    page: month,
    text: textBelow('kinlog.createCalendarEventsTitle'),
  },
  UPDATE_CALENDAR: {
    onArrival: updateReminder,
    fetch,
    page: month,
    text: textBelow('kinlog.editScheduleComplete'),
  },
  DELETE_CALENDAR: { onArrival: updateReminder, fetch },
} satisfies Pushes;
