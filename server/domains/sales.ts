/** What fills every other month. Without one, a thing is always sold. */
type Sale = { isSoldInEvenMonths: boolean } | undefined;

/** When the latest sale ends or has ended. */
export const endOfSale = (sale: Sale, now: Date) => {
  if (!sale) return undefined;
  const isOn = (now.getUTCMonth() % 2 === 1) === sale.isSoldInEvenMonths;
  const nextMonth = now.getUTCMonth() + (isOn ? 1 : 0);
  return new Date(Date.UTC(now.getUTCFullYear(), nextMonth, 1) - 1);
};

export const isOnSale = (sale: Sale, now: Date) => {
  const end = endOfSale(sale, now);
  return !end || end >= now;
};
