/*
 * Decides what the four calendar messages do: the page a press leads to, the text that is shown,
 * and the work done on arrival. Page and text both come from the schedule in the message's extra
 * field, which is parsed anew for each. Creating, updating and deleting also pass the message on
 * to updateReminder, while a forked calendar leaves the reminders alone.
 */
import { string, type } from 'superstruct';
import type { MessagePage, Pushes } from '#/app/notifications/pushRow';
import { readExtra } from '#/app/notifications/readExtra';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { i18n } from '#/locales/i18n';
import { eventSnackbar, shortTitle } from './eventSnackbar';
import { updateReminder } from './reminders/updateReminder';

type Data = { extra?: string | undefined };

/**
 * Superstruct's type() lets further fields pass, so a message may carry more than these two;
 * object() would refuse it.
 */
const readSchedule = (data: Data) => readExtra(data, type({ title: string(), startAt: string() }));

/**
 * An unreadable schedule comes back as a falsy value and is returned as it is, so such a message
 * leads to no page.
 */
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

export const pushes = {
  FORK_CALENDAR: {
    page: month,
    // The schedule is checked before anything is translated; a partner without a name is replaced
    // by the translated nickname.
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
    page: month,
    text: (data) => eventSnackbar('kinlog.createCalendarEventsTitle', readSchedule(data)),
  },
  UPDATE_CALENDAR: {
    onArrival: updateReminder,
    page: month,
    text: (data) => eventSnackbar('kinlog.editScheduleComplete', readSchedule(data)),
  },
  DELETE_CALENDAR: { onArrival: updateReminder },
} satisfies Pushes;
