import app from '../../app.json';
import type { DeviceFacts } from './device';

const [, browser = 'Browser', version = ''] =
  /(Firefox|Edg|Chrome|Version)\/([\d.]+)/.exec(navigator.userAgent) ?? [];

export const device: DeviceFacts = {
  languageCode: navigator.language.split('-')[0] ?? 'en',
  appVersion: app.expo.version,
  buildNumber: '1',
  packageName: app.expo.ios.bundleIdentifier,
  model: browser === 'Version' ? 'Safari' : browser,
  systemName: 'Web',
  systemVersion: version,
  isEmulator: false,
};
