import { pattern, string } from 'superstruct';

/** A moment as servers write it: 2024-01-10T09:30:00.000Z. */
export const isoDateTime = () => pattern(string(), /^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d(\.\d+)?)?Z$/);
