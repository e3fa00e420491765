/** In milliseconds. */
export const DAY = 24 * 60 * 60 * 1000;

/** The server's only source of time. Tests let it run ahead. */
export const createClock = () => {
  let ahead = 0;
  return {
    now: () => new Date(Date.now() + ahead),
    forward(milliseconds: number) {
      ahead += milliseconds;
    },
  };
};

export type Clock = ReturnType<typeof createClock>;

/** The first moment after `since` at which it is `minutes` past midnight, UTC. */
export const nextTimeOfDay = (minutes: number, since: Date) => {
  const moment = new Date(since);
  moment.setUTCHours(0, minutes, 0, 0);
  if (moment <= since) moment.setUTCDate(moment.getUTCDate() + 1);
  return moment;
};
