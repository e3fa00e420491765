/*
 * Checks useDormantStatus against a fixed clock and the real key-value storage keys. The table
 * covers when a pet counts as dormant and when it can be woken; the two tests after it follow the
 * hook through changes, first of the partner's press and then of the couple's own waking. Each
 * case starts from the same couple and changes only what it is about.
 */
import { act, renderHook } from '@testing-library/react';
import { dormantTriggerService } from '#/app/notifications/dormantTriggerService';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { useDormantStatus } from './useDormantStatus';

/**
 * Nine in the morning, in local time. The couple's last question came at 21:00 on the 17th, which
 * is 60 hours earlier but three calendar days.
 */
const TODAY = new Date(2030, 4, 20, 9);

const couple = {
  isDormantFeatureAvailable: true,
  isDormantTutorialAvailable: true,
  qnaAnswerStatus: 'BOTH',
  lastQnaGenerateDateString: new Date(2030, 4, 17, 21).toISOString(),
  isNewQuestionAvailable: true,
} as const;

beforeEach(() => {
  jest.useFakeTimers({ now: TODAY });
  // The tutorial counts as unread at the start of each case; a flag left behind would make
  // isDormantTutorialVisible false for a dormant pet.
  keyValueStorage.delete(STORAGE.IS_DORMANT_TUTORIAL_PRESSED);
});
afterEach(() => jest.useRealTimers());

// Each row holds a name, the differences from the couple above, and the expected isPetDormant and
// isUnlockAvailable. Midnight of the 18th is 57 hours back, hardly less than the 60 of the first
// row, yet only two calendar days.
test.each([
  ['less than 72 hours, but three days', {}, true, true],
  ['two days', { lastQnaGenerateDateString: new Date(2030, 4, 18).toISOString() }, false, false],
  ['an unfinished question', { isNewQuestionAvailable: false }, true, false],
  ['a date that nobody can read', { lastQnaGenerateDateString: '' }, false, false],
  ['a first question', { isDormantFeatureAvailable: false }, false, false],
])('after %s', (_, differences, isPetDormant, isUnlockAvailable) => {
  const { result } = renderHook(() => useDormantStatus({ ...couple, ...differences }));
  const { dormantStatus, isDormantTutorialVisible } = result.current;
  expect(dormantStatus.isPetDormant).toBe(isPetDormant);
  // The status of a pet with the feature switched off has no isUnlockAvailable at all, so
  // undefined is read as false here.
  expect(dormantStatus.isUnlockAvailable ?? false).toBe(isUnlockAvailable);
  expect(isDormantTutorialVisible).toBe(isPetDormant);
});

test('whoever was reminded may wake the pet with the partner, until the news are in', () => {
  const { result, rerender } = renderHook(useDormantStatus, { initialProps: couple });
  act(() => {
    keyValueStorage.set(STORAGE.IS_DORMANT_SILENT_ENABLED, true);
    dormantTriggerService.handleRemoteNextQnA({ isMessageForeground: true });
  });
  expect(result.current.isUnlockRequired).toBe(true);
  // A new question date runs the hook's effect again, which clears the reminder and with it the
  // demand to unlock.
  rerender({ ...couple, lastQnaGenerateDateString: TODAY.toISOString() });
  expect(result.current.isUnlockRequired).toBe(false);
});

test('a woken pet stays awake until its next question has waited too long', () => {
  const { result, rerender } = renderHook(useDormantStatus, { initialProps: couple });
  act(() => result.current.handleUnlockCompletion());
  expect(result.current.dormantStatus.isPetDormant).toBe(false);
  // One hour later than before, so still three days old, but a different string from the one the
  // pet was woken after.
  rerender({ ...couple, lastQnaGenerateDateString: new Date(2030, 4, 17, 22).toISOString() });
  expect(result.current.dormantStatus.isPetDormant).toBe(true);
});
