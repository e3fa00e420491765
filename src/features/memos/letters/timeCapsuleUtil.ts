import { twoDigits } from '#/utils/twoDigits';

type Dates = { dateLeft?: Date | string; dateRight: Date | string };

/** A letter can be read strictly after its date, which stands on the right. */
const checkTimeCapsuleFeatureVisible = ({ dateLeft = new Date(), dateRight }: Dates) =>
  new Date(dateLeft) > new Date(dateRight);

const SECOND = 1000;

/** What is left, as "2 Days 05:07:09". */
const countDown = (target: Date | string, now = new Date()) => {
  const seconds = Math.max(0, Math.floor((Number(new Date(target)) - Number(now)) / SECOND));
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const clock = [hours % 24, minutes % 60, seconds % 60].map(twoDigits).join(':');
  return `${Math.floor(hours / 24)} Days ${clock}`;
};

export const timeCapsuleUtil = { checkTimeCapsuleFeatureVisible, countDown };
