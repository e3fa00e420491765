import { createMMKV } from 'react-native-mmkv';
import { create, type Struct } from 'superstruct';
import { KEPT_STORAGE_KEYS } from './storageKeys';

const instance = createMMKV();

export const keyValueStorage = {
  instance,
  getString: (key: string) => instance.getString(key),
  getBoolean: (key: string) => instance.getBoolean(key),
  getNumber: (key: string) => instance.getNumber(key),

  /** The stored object, or undefined unless it has the shape of `struct`. */
  getObject<Value, Schema>(key: string, struct: Struct<Value, Schema>): Value | undefined {
    try {
      return create(JSON.parse(instance.getString(key) ?? ''), struct);
    } catch {
      return undefined;
    }
  },

  set: (key: string, value: string | number | boolean) => instance.set(key, value),
  setObject: (key: string, value: unknown) => instance.set(key, JSON.stringify(value)),
  delete: (key: string) => {
    instance.remove(key);
  },
  getAllKeys: () => instance.getAllKeys(),

  /** Leaves only what outlives a session. */
  safeClearAll() {
    for (const key of instance.getAllKeys()) {
      if (!KEPT_STORAGE_KEYS.includes(key)) instance.remove(key);
    }
  },
};
