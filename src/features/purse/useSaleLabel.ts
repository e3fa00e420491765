/*
 * Turns a sale's end into the label to show: a countdown near the end, otherwise "limited" or
 * nothing.
 */
import { useClock } from '#/app/hooks/useClock';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import type { ShopLabelValue } from './ShopLabel';

const COUNTED_DAYS = 15;

/** Whether the days left of a sale are few enough to be counted. */
export const checkShowObjetThemeSaleEndDateCountdown = (days?: number) =>
  days !== undefined && days >= 0 && days < COUNTED_DAYS;

type Sale = { endsAt?: string | null; isLimited: boolean };

export const useSaleLabel = ({ endsAt, isLimited }: Sale): ShopLabelValue | undefined => {
  const days = useClock(() => dateTimeUtils.getLeftDaysUntilGivenDateString(endsAt));
  // Counts from 14 down to 0 pass; 15, negative and undefined ones don't. The countdown comes
  // first, so it also marks sales that aren't limited.
  if (days !== undefined && checkShowObjetThemeSaleEndDateCountdown(days))
    return { type: 'dDay', count: days };
  return isLimited ? { type: 'limited' } : undefined;
};
