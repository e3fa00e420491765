import type { RecordSourceProxy } from 'relay-runtime';
import { string, type } from 'superstruct';
import type { MessagePage, Pushes } from '#/app/notifications/pushRow';
import { readExtra } from '#/app/notifications/readExtra';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { eventSnackbar, shortTitle } from '#/features/calendar/eventSnackbar';
import { updateReminder } from '#/features/calendar/reminders/updateReminder';
import { i18n } from '#/locales/i18n';
import { openCalendars } from '#/operations/calendar/openCalendars';

type Data = { extra?: string | undefined; title?: string | undefined; body?: string | undefined };

const readSchedule = (data: Data) => readExtra(data, type({ title: string(), startAt: string() }));

/** The lists in use show what has changed. */
const change = (store: RecordSourceProxy) => {
  for (const variables of openCalendars.getVariablesList())
    store.getRoot().getLinkedRecord('calendars', variables)?.invalidateRecord();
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
    change,
    page: month,
    text: textBelow('kinlog.createCalendarEventsTitle'),
  },
  UPDATE_CALENDAR: {
    onArrival: updateReminder,
    change,
    page: month,
    text: textBelow('kinlog.editScheduleComplete'),
  },
  DELETE_CALENDAR: { onArrival: updateReminder, change },
} satisfies Pushes;
