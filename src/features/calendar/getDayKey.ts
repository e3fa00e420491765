/** Names a local day in maps and among the phone's reminders: 5 January 2025 is 2025-0-5. */
export const getDayKey = (date: Date) =>
  `${date.getFullYear()}-${date.getMonth()}-${date.getDate()}`;
