import { useSettings } from './settings';

export const useFeatureFlag = (key: number): boolean =>
  useSettings(({ flags }) => flags[key] ?? true);

export const useVariation = (key: number): string =>
  useSettings(({ experiments }) => experiments[key] ?? 'A');

export type RemoteConfig = {
  isLoaded: boolean;
  get: (key: string, defaultValue: string) => string;
};

export const useRemoteConfig = (): RemoteConfig => {
  const isLoaded = useSettings((settings) => settings.isLoaded);
  const values = useSettings((settings) => settings.remoteConfig);
  return {
    isLoaded,
    get(key, defaultValue) {
      const value = values[key];
      if (value === undefined) return defaultValue;
      return typeof value === 'string' ? value : JSON.stringify(value);
    },
  };
};
