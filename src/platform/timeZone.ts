/**
 * The phone's own, such as "Asia/Seoul". In a freshly opened browser `Intl` takes its time to answer, so this file is read
 * with the first request, not with the first page.
 */
export const DEVICE_TIMEZONE =
  globalThis.Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
