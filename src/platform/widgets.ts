import { phoneStorage } from './phoneStorage';

const PREFIX = 'widget.';

/** The data of the home-screen widgets. Nothing draws them here. */
export const widgets = {
  async set(key: string, value: string): Promise<void> {
    phoneStorage.set(PREFIX + key, value);
  },
  async get(key: string): Promise<string | undefined> {
    return phoneStorage.getString(PREFIX + key);
  },
  async clear(): Promise<void> {
    for (const key of phoneStorage.getAllKeys())
      if (key.startsWith(PREFIX)) phoneStorage.remove(key);
  },
  async reloadAllWidgets(): Promise<void> {},
};
