import { permission } from './permission';
import { words } from './standIn/words';

/** Whether ads may follow the user through other companies' apps. */
export const tracking = permission('trackingPermission', {
  title: words.mayTrack,
  refuse: words.refuseTracking,
  allow: words.allow,
});
