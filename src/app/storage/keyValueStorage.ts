import { createMMKV } from 'react-native-mmkv';
import { KEPT_STORAGE_KEYS } from './storageKeys';

/** As zod has them. */
type Schema<Value> = { parse: (value: unknown) => Value };

const instance = createMMKV();

export const keyValueStorage = {
  instance,
  getString: (key: string) => instance.getString(key),
  getBoolean: (key: string) => instance.getBoolean(key),
  getNumber: (key: string) => instance.getNumber(key),

  /** The stored object, or undefined unless it has the shape of `schema`. */
  getObject<Value>(key: string, schema: Schema<Value>): Value | undefined {
    try {
      return schema.parse(JSON.parse(instance.getString(key) ?? ''));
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
