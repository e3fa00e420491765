import { useClock } from '#/app/hooks/useClock';
import { dateTimeUtils } from '#/utils/dateTimeUtils';

/** For how many days they have been together. For a partner further west, the first one may begin before its date. */
export const useDDay = (startDate: string | null | undefined) =>
  useClock(() => dateTimeUtils.getDaysDifferenceFromDDay({ startDateString: startDate ?? null }));
