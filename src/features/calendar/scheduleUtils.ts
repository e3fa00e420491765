/*
 * Small helpers around writing a calendar entry: finding ids in the server's lists of seals and
 * themes, turning days into text, showing a snackbar about what was saved, and logging which seals
 * were used. They hold no state and don't call one another, so each can be used alone.
 */
import { format } from 'date-fns/format';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { DATE_LOCALE_CODES } from '#/locales/dateLocales';
import { defaultLanguage, i18n, type LanguageCode } from '#/locales/i18n';
import { googleAnalytics } from '#/platform/analytics';
import { showSnackbar } from '#/platform/snackbar';
import { shortTitle } from './eventSnackbar';
import { isSameSeal, type Seal } from './seals/sealThemes';

/**
 * Relay lists may hold edges without a node, so the readers below have to pass over them.
 */
type Connection<Node> = { readonly edges: readonly { readonly node?: Node | null }[] };

export type CalendarEvent = {
  scheduleTitle?: string;
  scheduleDate?: Date;
  /** All days together. */
  extraDays: number;
  activityType: 'submit' | 'update';
};

/**
 * Matches by theme and place within it, as the app's own seals have no id. No match gives an empty
 * text instead of undefined.
 */
const getSealId = (seal: Seal, seals?: Connection<Seal & { readonly id: string }> | null) =>
  seals?.edges.find(({ node }) => node && isSameSeal(node, seal))?.node?.id ?? '';

const getCoupleSealThemesIds = (
  themes: Connection<{ readonly sealTheme: { readonly id: string } }>,
) => themes.edges.flatMap(({ node }) => (node ? [node.sealTheme.id] : []));

/** Tells what has been written, and for which days. */
const showCalendarEventSnackbar = (
  { scheduleTitle, scheduleDate, extraDays, activityType }: CalendarEvent,
  locale: LanguageCode = defaultLanguage,
) => {
  // Both fields are optional in the event, and without either of them nothing is shown.
  if (!scheduleTitle || !scheduleDate) return;
  const month = format(scheduleDate, 'LLL', { locale: DATE_LOCALE_CODES[locale] });
  const year = scheduleDate.getFullYear();
  // The year is named only if it isn't the current one.
  const monthPart =
    year === new Date().getFullYear()
      ? i18n.t('kinlog.localeMonth', { month })
      : i18n.t('kinlog.localeYear', { year: String(year), month });
  const firstDate = scheduleDate.getDate();
  // The number of days includes the first: 3 days give the first date and 2 more. One day takes
  // the other wording.
  const dayPart =
    extraDays > 1
      ? i18n.t('kinlog.manyScheduleDetails', {
          firstDate,
          additionalDays: String(extraDays - 1),
          count: extraDays - 1,
        })
      : i18n.t('kinlog.oneScheduleDetails', { firstDate });
  const heading = {
    submit: 'kinlog.createCalendarEventsTitle',
    update: 'kinlog.editScheduleComplete',
  } as const;
  showSnackbar({
    text: `${i18n.t(heading[activityType])}\n[${shortTitle({ title: scheduleTitle })}] ${monthPart} ${dayPart}`,
    duration: 'long',
  });
};

/**
 * The result is in UTC: local midnight in Seoul becomes 15:00 of the day before. An invalid date
 * throws.
 */
const convertScheduleDatesToString = (days: readonly Date[]) =>
  days.map((day) => day.toISOString());

const logScheduledDetail = ({
  seal: { themeType, sealType, isPremium },
  days,
}: {
  seal: Seal & { isPremium?: boolean };
  days: readonly Date[];
}) => {
  // An unknown premium state is not the same as false, so nothing is logged for it.
  if (isPremium === undefined) return;
  // One event per day, so an entry on three days counts three times; the month is sent from 1 to
  // 12.
  for (const day of days)
    googleAnalytics.logEvent(ANALYTICS.kinlog_scheduledDetail, {
      seal: `${themeType}_${sealType}`,
      month: String(day.getMonth() + 1),
      premium: String(isPremium),
    });
};

export const scheduleUtils = {
  getSealId,
  getCoupleSealThemesIds,
  convertScheduleDatesToString,
  showCalendarEventSnackbar,
  logScheduledDetail,
};
