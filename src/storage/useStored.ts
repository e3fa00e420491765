import { useMMKVBoolean, useMMKVNumber, useMMKVString } from 'react-native-mmkv';
import { keyValueStorage } from './keyValueStorage';

// Each gives the value under a key, drawn anew when anyone changes it, and its setter; undefined deletes.
// The instance is named because the library's own default one hears of no change made here.

export const useStoredString = (key: string) => useMMKVString(key, keyValueStorage.instance);
export const useStoredBoolean = (key: string) => useMMKVBoolean(key, keyValueStorage.instance);
export const useStoredNumber = (key: string) => useMMKVNumber(key, keyValueStorage.instance);
