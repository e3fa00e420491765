import { type Permission, permission } from './permission';
import { readSettings } from './settings';
import { words } from './standIn/words';

const question = permission('trackingPermission', {
  title: words.mayTrack,
  refuse: words.refuseTracking,
  allow: words.allow,
});

/** Where the phone asks nobody, only its settings allow it. */
const get = async (): Promise<Permission> => {
  const known = await question.get();
  if (known !== 'denied') return known;
  return (await readSettings()).tracking === 'unavailable' ? 'blocked' : known;
};

/** Whether ads may follow the user through other companies' apps. */
export const tracking = {
  ...question,
  get,
  async request(): Promise<Permission> {
    const known = await get();
    return known === 'denied' ? question.request() : known;
  },
};
