import { coupleFiles } from '../screens/couple.ts';
import { kinlogFiles } from '../screens/kinlog.ts';
import { missingFiles } from '../screens/others.ts';
import { shopAndSleepFiles } from '../screens/shop.ts';

export const files = [...coupleFiles, ...kinlogFiles, ...missingFiles, ...shopAndSleepFiles];
