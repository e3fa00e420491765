import { useMMKVBoolean, useMMKVNumber, useMMKVString } from 'react-native-mmkv';
import { keyValueStorage } from './keyValueStorage';

// Each gives the value under a key, drawn anew when anyone changes it, and its setter; undefined deletes.
// The instance is named because the library's own default one hears of no change made here.

export const useStoredString = (key: string) => useMMKVString(key, keyValueStorage.instance);
export const useStoredBoolean = (key: string) => useMMKVBoolean(key, keyValueStorage.instance);
export const useStoredNumber = (key: string) => useMMKVNumber(key, keyValueStorage.instance);

export const useStoredObject = <Value>(key: string) => {
  const [text, setText] = useStoredString(key);
  const setValue = (value: Value | undefined) =>
    setText(value === undefined ? undefined : JSON.stringify(value));
  return [parse<Value>(text), setValue] as const;
};

const parse = <Value>(text: string | undefined): Value | undefined => {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
};
