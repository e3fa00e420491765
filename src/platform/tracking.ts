import { permission } from './permission';

/** Whether ads may follow the user through other companies' apps. */
export const tracking = permission('trackingPermission', {
  title: 'Allow “Pairlo” to track your activity across other companies’ apps and websites?',
  refuse: 'Ask app not to track',
  allow: 'Allow',
});
