import { dateTimeUtils } from './dateTimeUtils';

/** Until when something is sold. The shop writes it in the Korean way for everybody. */
export const formatSaleEnd = (availableTo: string) =>
  dateTimeUtils.formatLocaleDateString(availableTo, 'ko', {
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  });
