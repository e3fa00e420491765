import { type Permission, permission } from './permission';
import { settingsRead } from './settings';
import { words } from './standIn/words';

const question = permission('trackingPermission', {
  title: words.mayTrack,
  refuse: words.refuseTracking,
  allow: words.allow,
});

const unlessUnavailable = (ask: () => Promise<Permission>) => async (): Promise<Permission> =>
  (await settingsRead).tracking === 'unavailable' ? 'blocked' : ask();

/** Whether ads may follow the user through other companies' apps. */
export const tracking = {
  ...question,
  get: unlessUnavailable(question.get),
  request: unlessUnavailable(question.request),
};
