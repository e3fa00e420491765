import { i18n } from '#/locales/i18n';
import { commonUtils } from '#/utils/commonUtils';

type Event = { title: string };

/** On one line, however many it was written in. */
export const shortTitle = ({ title }: Event) =>
  commonUtils.formatEllipsisText({ text: title.replaceAll('\n', ' '), maxLength: 15 });

/** Tells of an event in two lines. */
export const eventSnackbar = (
  heading: 'kinlog.createCalendarEventsTitle' | 'kinlog.editScheduleComplete',
  event: Event | undefined,
) => event && `${i18n.t(heading)}\n${shortTitle(event)}`;
