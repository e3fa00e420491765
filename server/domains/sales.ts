/** Limited sales fill every other month. Answers when the latest one ends or has ended. */
export const saleEnd = (isInEvenMonths: boolean, now: Date) => {
  const isOn = (now.getUTCMonth() % 2 === 1) === isInEvenMonths;
  const nextMonth = now.getUTCMonth() + (isOn ? 1 : 0);
  return new Date(Date.UTC(now.getUTCFullYear(), nextMonth, 1) - 1);
};
