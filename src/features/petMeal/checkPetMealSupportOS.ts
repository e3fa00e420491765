/*
 * Lets iOS through from version 14 on, and other platforms regardless; "13.7" parses to 13.7 and
 * fails.
 */
import { Platform } from 'react-native';
import { device } from '#/platform/device';

const OLDEST_IOS = 14;

export const checkPetMealSupportOS = () =>
  Platform.OS !== 'ios' || Number.parseFloat(device.systemVersion) >= OLDEST_IOS;
