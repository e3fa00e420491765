/**
 * The phone's own, such as "Asia/Seoul". Who travels takes the open app along, so it is never kept. In a freshly opened
 * browser `Intl` takes its time to answer, so ask with the first request, not with the first page.
 */
export const getTimeZone = () =>
  globalThis.Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
