import { dateTimeUtils } from '#/utils/dateTimeUtils';

/** A couple's first question may take its time. */
export const DORMANT_MINIMUM_QUESTION = 2;
/** Calendar days after which a pet without a new question turns to stone. */
export const DORMANT_DAY_COUNT_THRESHOLD = 3;

type Facts = {
  today: Date;
  lastQnaGenerateDateString: string;
  isNewQuestionAvailable: boolean;
};
export type DormantStatus = {
  isPetDormant: boolean;
  /** Only a new question wakes the pet. */
  isUnlockAvailable?: boolean;
  /** Calendar days since the last question. */
  dormantDelay?: number;
};

export const getDormantStatus = ({
  today,
  lastQnaGenerateDateString,
  isNewQuestionAvailable,
}: Facts): DormantStatus => {
  const dormantDelay = dateTimeUtils.getCalendarDaysDifference(
    today,
    new Date(lastQnaGenerateDateString),
  );
  const isPetDormant = dormantDelay >= DORMANT_DAY_COUNT_THRESHOLD;
  return { isPetDormant, isUnlockAvailable: isPetDormant && isNewQuestionAvailable, dormantDelay };
};
