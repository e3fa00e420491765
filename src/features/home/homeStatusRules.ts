/*
 * Turns facts about couple, question and pet into what the home page shows and which presses it
 * accepts. Home status, pet box and indicator bubble each come from their own chain of early
 * returns, where the order of the checks is the priority. The three orders differ, so a new state
 * needs its place in each chain. The pet box's status is worked out first, as the pose and the
 * stone depend on it. The countdown and the consent rule also read the clock.
 */
import type { DormantStatus } from '#/features/dormant/getDormantStatus';
import type { PetBoxStatus, PetStatus } from '#/features/pet/PetSpriteBox';
import type { LanguageCode } from '#/locales/i18n';
import type { AnswerStatus } from '#/operations/qna/questionModel';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import type { IndicatorStatus } from './pet/HomeStatusIndicatorBox';
import { type TextFacts, textBelowPet } from './textBelowPet';

/** What the couple can do next, the first of them that applies. */
export type HomeStatus =
  | 'needConnect'
  | 'celebrateConnection'
  | 'canAttend'
  | 'needPairloTime'
  | 'canEvolution'
  | 'newQuestion'
  | 'completeQuestion'
  | 'showQuestion';

type Press = () => void;
export type PetBox = { petBoxStatus: PetBoxStatus; petStatus: PetStatus };

export type HomeFacts = {
  isCoupleConnected: boolean;
  questionAnswerState: AnswerStatus;
  isNextQnaCreatable: boolean;
  /** The two have just connected, and their welcome pebbles wait. */
  isCompleteCoupleConnection: boolean;
  isAttendanceAvailable: boolean;
  isPetEvolutionEnabled: boolean;
  canSetPairloTime: boolean;
};

/**
 * A state shows only while those above it are off: with canSetPairloTime and isNextQnaCreatable
 * both true the result is needPairloTime, and newQuestion has to wait.
 */
const getHomeStatus = ({
  isCoupleConnected,
  questionAnswerState,
  isNextQnaCreatable,
  isCompleteCoupleConnection,
  isAttendanceAvailable,
  isPetEvolutionEnabled,
  canSetPairloTime,
}: HomeFacts): HomeStatus => {
  // Ends the chain for an unconnected couple, so none of the facts below can show through, even if
  // they are true.
  if (!isCoupleConnected) return questionAnswerState === 'ONLY_ME' ? 'needConnect' : 'showQuestion';
  if (isCompleteCoupleConnection) return 'celebrateConnection';
  if (isAttendanceAvailable) return 'canAttend';
  if (canSetPairloTime) return 'needPairloTime';
  if (isPetEvolutionEnabled) return 'canEvolution';
  if (isNextQnaCreatable) return 'newQuestion';
  return questionAnswerState === 'BOTH' ? 'completeQuestion' : 'showQuestion';
};

/**
 * canSetPairloTime has no say in the pet box, so needPairloTime as home status can stand beside a
 * plain showPet.
 */
type PetBoxFacts = Omit<HomeFacts, 'canSetPairloTime'> & { latestQuestionNumber: number };

const getPetBoxStatus = ({
  isCoupleConnected,
  questionAnswerState,
  isCompleteCoupleConnection,
  isAttendanceAvailable,
  isPetEvolutionEnabled,
  latestQuestionNumber,
}: PetBoxFacts): PetBoxStatus => {
  if (questionAnswerState === 'ONLY_ME' && latestQuestionNumber === 1 && !isCoupleConnected)
    return 'needConnect';
  if (isCompleteCoupleConnection) return 'celebrateConnection';
  if (isAttendanceAvailable) return 'canAttend';
  return isPetEvolutionEnabled ? 'canEvolution' : 'showPet';
};

/**
 * The question affects the pose only while the box shows the plain pet. A creatable question is
 * checked before BOTH, so status4 wins over status2 when the two hold together.
 */
const getPetStatus = (petBoxStatus: PetBoxStatus, facts: PetBoxFacts): PetStatus => {
  if (petBoxStatus !== 'showPet') return 'status1';
  if (facts.isNextQnaCreatable) return 'status4';
  return facts.questionAnswerState === 'BOTH' ? 'status2' : 'status1';
};

/**
 * Evolution comes before the pebble here, while the chains above check celebration and attendance
 * first. With attendance and evolution both waiting, the box says canAttend and the bubble evolve.
 */
const getIndicator = ({
  isCoupleConnected,
  questionAnswerState,
  isNextQnaCreatable,
  isCompleteCoupleConnection,
  isAttendanceAvailable,
  isPetEvolutionEnabled,
}: Omit<HomeFacts, 'canSetPairloTime'>): IndicatorStatus => {
  if (!isCoupleConnected) return 'question';
  if (isPetEvolutionEnabled) return 'evolve';
  if (isAttendanceAvailable || isCompleteCoupleConnection) return 'pebble';
  if (isNextQnaCreatable) return 'letter';
  if (questionAnswerState === 'BOTH') return 'battery';
  // ONLY_PARTNER looks the same as NOBODY here: in both cases my own answer is still missing.
  return questionAnswerState === 'ONLY_ME' ? 'fork' : 'question';
};

/** Everything that the home page decides, as plain functions of what the server tells. */
export const homeStatusRules = {
  /** Whether the time to the next question is counted down, and to which moment. */
  pairloTime({
    qnaAnswerStatus,
    isCoupleConnected,
    isNextQnaCreatable,
    pairloTime,
  }: Pick<HomeFacts, 'isCoupleConnected' | 'isNextQnaCreatable'> & {
    qnaAnswerStatus: AnswerStatus;
    /** UTC */
    pairloTime?: { hour: number; minute: number } | null;
  }): { isShow: boolean; pairloTime?: Date } {
    if (!isCoupleConnected || !pairloTime) return { isShow: false };
    if (isNextQnaCreatable || qnaAnswerStatus !== 'BOTH') return { isShow: false };
    const next = dateTimeUtils.getLocalDateWithUTCTimeValues({
      utcHour: pairloTime.hour,
      utcMinute: pairloTime.minute,
    });
    // A moment equal to now is moved as well, so the countdown doesn't start at zero. At 12:00 UTC
    // a time of 12:00 becomes tomorrow's, while 12:01 stays today's. setUTCDate carries over the
    // end of a month, and daylight saving doesn't shift it.
    if (next.getTime() <= Date.now()) next.setUTCDate(next.getUTCDate() + 1);
    return { isShow: true, pairloTime: next };
  },

  tutorialButton({
    hasPetSkinFeature,
    hasBeenSeenTutorial,
    pressHandler,
  }: {
    hasPetSkinFeature: boolean;
    hasBeenSeenTutorial: boolean;
    pressHandler: Press;
  }): { isShow: boolean; handlePress?: Press } {
    // The handler comes only together with isShow, so a hidden button has nothing to call.
    return hasPetSkinFeature && !hasBeenSeenTutorial
      ? { isShow: true, handlePress: pressHandler }
      : { isShow: false };
  },

  petBox({
    pressHandler,
    ...facts
  }: PetBoxFacts & { pressHandler: (box: PetBox) => void }): PetBox & { handlePress: Press } {
    // The same box is returned and handed to the press, so the handler learns the state that this
    // call worked out, not a later one.
    const petBoxStatus = getPetBoxStatus(facts);
    const box = { petBoxStatus, petStatus: getPetStatus(petBoxStatus, facts) };
    return { ...box, handlePress: () => pressHandler(box) };
  },

  /** The stone in the pet's place, if it has turned to one. */
  stone({
    isPetDormant,
    isUnlockAvailable,
    isUnlockRequired,
    petBoxStatus,
  }: DormantStatus & { isUnlockRequired: boolean; petBoxStatus: PetBoxStatus }):
    | 'asleep'
    | 'wakeable'
    | undefined {
    // Checked first: a required unlock shows the wakeable stone even if the pet isn't dormant or
    // the box has another status.
    if (isUnlockRequired) return 'wakeable';
    // Otherwise the stone gives way to whatever the pet box offers. A dormant pet with canAttend,
    // for instance, isn't shown as a stone.
    if (!isPetDormant || petBoxStatus !== 'showPet') return undefined;
    return isUnlockAvailable ? 'wakeable' : 'asleep';
  },

  statusIndicatorBox({
    forkHandler,
    ...facts
  }: Omit<HomeFacts, 'canSetPairloTime'> & { forkHandler: Press }): {
    status: IndicatorStatus;
    handleForkPress?: Press;
  } {
    const status = getIndicator(facts);
    // The fork is the one status that gets a press handler from here.
    return status === 'fork' ? { status, handleForkPress: forkHandler } : { status };
  },

  bottomTextBox({ pressHandler, ...facts }: TextFacts & { pressHandler: Press }): {
    text: string;
    subText?: string;
    handlePress: Press;
  } {
    // handlePress is set after the spread, so nothing in the text's result can replace it.
    return { ...textBelowPet(facts), handlePress: pressHandler };
  },

  homeStatus: getHomeStatus,

  /** Whether a finger points at the text below the pet. */
  indicatorStatus({
    isFloorEquipped,
    qnaNumber,
    questionAnswerState,
    canSetPairloTime,
    isCompleteCoupleConnection,
  }: Pick<HomeFacts, 'questionAnswerState' | 'canSetPairloTime' | 'isCompleteCoupleConnection'> & {
    isFloorEquipped: boolean;
    qnaNumber: number;
  }): { isShow: boolean } {
    const isEarlyQuestionOpen =
      qnaNumber < 4 && (questionAnswerState === 'NOBODY' || questionAnswerState === 'ONLY_PARTNER');
    // One of the three reasons is enough, but an equipped floor overrules them all.
    return {
      isShow:
        !isFloorEquipped && (isCompleteCoupleConnection || isEarlyQuestionOpen || canSetPairloTime),
    };
  },

  /** Whether the couple may be asked for its consent to marketing messages. */
  marketingConsentStatus({
    isCoupleConnected,
    qnaNumber,
    questionAnswerState,
    isUserConsenting,
    lastAgreementDate,
    locale,
  }: Pick<HomeFacts, 'isCoupleConnected' | 'questionAnswerState'> & {
    qnaNumber: number;
    isUserConsenting: boolean;
    /** A week from now while it has never been asked. */
    lastAgreementDate?: Date;
    locale: LanguageCode;
  }): { isVisible: boolean } {
    // ONLY_ME holds the request back, while the other answer states let it through, NOBODY
    // included.
    const mayAsk =
      isCoupleConnected &&
      locale === 'ko' &&
      !isUserConsenting &&
      qnaNumber >= 2 &&
      questionAnswerState !== 'ONLY_ME';
    // The date is compared by calendar days: on 23 December the 30th gives 7 and passes, the 23rd
    // gives 0 and doesn't. Without a date nothing is asked.
    return {
      isVisible:
        mayAsk &&
        lastAgreementDate !== undefined &&
        dateTimeUtils.getCalendarDaysDifference(lastAgreementDate, new Date()) >= 6,
    };
  },
};
