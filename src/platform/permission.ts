import { showActionSheet } from './actionSheet';
import { Alert } from './alert';
import { phoneStorage } from './phoneStorage';
import { words } from './standIn/words';

/** "denied": not asked yet; "blocked": refused, only the system's settings change it. */
export type Permission = 'granted' | 'denied' | 'blocked';

type Question = { title: string; refuse: string; allow: string };

/** Something that the phone lets an app do once the user has allowed it. */
export const permission = (key: string, { title, refuse, allow }: Question) => {
  const get = async (): Promise<Permission> => {
    const known = phoneStorage.getString(key);
    return known === 'granted' || known === 'blocked' ? known : 'denied';
  };
  const set = (answer: Permission) => phoneStorage.set(key, answer);

  return {
    get,
    set,
    /** Asks the user once; later calls give the answer of then. */
    async request(): Promise<Permission> {
      const known = await get();
      if (known !== 'denied') return known;
      return new Promise((resolve) => {
        const settle = (answer: Permission) => () => {
          set(answer);
          resolve(answer);
        };
        Alert.alert(title, undefined, [
          { text: refuse, onPress: settle('blocked') },
          { text: allow, onPress: settle('granted') },
        ]);
      });
    },

    /** The app's page of the system settings, as far as this goes. */
    openSettings: (heading = title) =>
      new Promise<void>((resolve) =>
        showActionSheet(
          { title: heading, options: [words.on, words.off, words.cancel], cancelButtonIndex: 2 },
          (index) => {
            if (index < 2) set(index === 0 ? 'granted' : 'blocked');
            resolve();
          },
        ),
      ),
  };
};
