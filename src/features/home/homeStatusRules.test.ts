/*
 * Pins down the home page's decisions in tables, where a row gives the facts that differ from a
 * base set and the expected result. The first table puts the same facts to several rules, so that
 * their different priorities show side by side. Rules that depend on the time run under a fixed
 * clock.
 */
import { homeStatusRules } from './homeStatusRules';

/**
 * A connected couple with nothing waiting for it. Question 3 keeps clear of the special case that
 * petBox has for question 1.
 */
const connected = {
  isCoupleConnected: true,
  isCompleteCoupleConnection: false,
  isAttendanceAvailable: false,
  isPetEvolutionEnabled: false,
  isNextQnaCreatable: false,
  canSetPairloTime: false,
  questionAnswerState: 'NOBODY',
  latestQuestionNumber: 3,
} as const;
/**
 * With question 1, an answer from me alone turns the pet box to needConnect. The table's last row
 * is unconnected too but keeps question 3, and its box stays at showPet.
 */
const alone = { isCoupleConnected: false, latestQuestionNumber: 1 } as const;
/**
 * With all of these true at once, the order of the checks alone decides: home status and pet box
 * stop at celebrateConnection, while the bubble puts evolve first.
 */
const everything = {
  isCompleteCoupleConnection: true,
  isAttendanceAvailable: true,
  isPetEvolutionEnabled: true,
  isNextQnaCreatable: true,
  canSetPairloTime: true,
} as const;

// The columns are differences, home status, pet box, pose and bubble. A pose other than status1
// needs the box at showPet: a creatable question gives status4 beside needPairloTime, but status1
// once the pet can evolve.
test.each([
  [{}, 'showQuestion', 'showPet', 'status1', 'question'],
  [{ questionAnswerState: 'ONLY_ME' }, 'showQuestion', 'showPet', 'status1', 'fork'],
  [{ questionAnswerState: 'BOTH' }, 'completeQuestion', 'showPet', 'status2', 'battery'],
  [{ isNextQnaCreatable: true }, 'newQuestion', 'showPet', 'status4', 'letter'],
  [everything, 'celebrateConnection', 'celebrateConnection', 'status1', 'evolve'],
  [
    { ...everything, isCompleteCoupleConnection: false },
    'canAttend',
    'canAttend',
    'status1',
    'evolve',
  ],
  [
    { isNextQnaCreatable: true, canSetPairloTime: true },
    'needPairloTime',
    'showPet',
    'status4',
    'letter',
  ],
  [
    { isNextQnaCreatable: true, isPetEvolutionEnabled: true },
    'canEvolution',
    'canEvolution',
    'status1',
    'evolve',
  ],
  [alone, 'showQuestion', 'showPet', 'status1', 'question'],
  [
    { ...alone, questionAnswerState: 'ONLY_ME' },
    'needConnect',
    'needConnect',
    'status1',
    'question',
  ],
  [
    { isCoupleConnected: false, questionAnswerState: 'ONLY_ME' },
    'needConnect',
    'showPet',
    'status1',
    'question',
  ],
] as const)('%j comes as %s, %s, %s and %s', (differences, status, petBox, pose, bubble) => {
  const facts = { ...connected, ...differences };
  expect([
    homeStatusRules.homeStatus(facts),
    homeStatusRules.petBox({ ...facts, pressHandler() {} }).petBoxStatus,
    homeStatusRules.petBox({ ...facts, pressHandler() {} }).petStatus,
    homeStatusRules.statusIndicatorBox({ ...facts, forkHandler() {} }).status,
  ]).toEqual([status, petBox, pose, bubble]);
});

describe('on 23 December 2026, 12:00 UTC', () => {
  beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-12-23T12:00Z') }));
  afterEach(() => jest.useRealTimers());

  // At noon 12:01 still lies ahead today. 12:00 itself counts as past and moves to the 24th, as
  // 3:30 does.
  test.each([
    [{}, 12, 1, '2026-12-23T12:01Z'],
    [{}, 12, 0, '2026-12-24T12:00Z'],
    [{}, 3, 30, '2026-12-24T03:30Z'],
    [{ qnaAnswerStatus: 'ONLY_ME' }, 13, 0, undefined],
    [{ isNextQnaCreatable: true }, 13, 0, undefined],
    [{ isCoupleConnected: false }, 13, 0, undefined],
  ] as const)(
    '%j and a question time of %d:%d count down to %s',
    (differences, hour, minute, end) => {
      const { pairloTime } = homeStatusRules.pairloTime({
        isCoupleConnected: true,
        isNextQnaCreatable: false,
        qnaAnswerStatus: 'BOTH',
        pairloTime: { hour, minute },
        ...differences,
      });
      // A row without an end expects undefined here, not an invalid date.
      expect(pairloTime).toEqual(end && new Date(end));
    },
  );

  // The base date, a week ahead, gives 7 days and passes; the 23rd gives 0 and fails. The rows
  // after it break one other condition each.
  test.each([
    [{}, true],
    [{ lastAgreementDate: new Date('2026-12-23') }, false],
    [{ locale: 'en' }, false],
    [{ isUserConsenting: true }, false],
    [{ qnaNumber: 1 }, false],
    [{ questionAnswerState: 'ONLY_ME' }, false],
  ] as const)('%j lets the couple be asked for its consent: %s', (differences, isVisible) => {
    const facts = {
      isCoupleConnected: true,
      qnaNumber: 2,
      questionAnswerState: 'BOTH',
      isUserConsenting: false,
      lastAgreementDate: new Date('2026-12-30'),
      locale: 'ko',
      ...differences,
    } as const;
    expect(homeStatusRules.marketingConsentStatus(facts)).toEqual({ isVisible });
  });
});

// The base is question 4, just past the early ones, so the finger stays away until a row gives it
// a reason. An equipped floor outweighs even a fresh connection.
test.each([
  [{}, false],
  [{ canSetPairloTime: true }, true],
  [{ qnaNumber: 3 }, true],
  [{ qnaNumber: 3, questionAnswerState: 'ONLY_ME' }, false],
  [{ isCompleteCoupleConnection: true }, true],
  [{ isCompleteCoupleConnection: true, isFloorEquipped: true }, false],
] as const)('%j make the finger point: %s', (differences, isShow) => {
  const facts = { ...connected, qnaNumber: 4, isFloorEquipped: false, ...differences };
  expect(homeStatusRules.indicatorStatus(facts)).toEqual({ isShow });
});
