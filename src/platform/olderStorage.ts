import { createMMKV } from 'react-native-mmkv';

const storage = createMMKV({ id: 'olderStorage' });

/** The key-value store of the app's earlier versions: texts only. */
export const olderStorage = {
  isEmpty: () => storage.length === 0,
  getAllKeys: async (): Promise<string[]> => storage.getAllKeys(),
  getItem: async (key: string): Promise<string | null> => storage.getString(key) ?? null,
  async removeItem(key: string): Promise<void> {
    storage.remove(key);
  },
};
