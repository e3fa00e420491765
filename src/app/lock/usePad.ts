/*
 * Runs the entry of a lock code, from the key press to the stored record. Digits gather in a ref,
 * and the fourth hands the code either to a check against the record or to the choice of a new
 * one, which takes two equal entries. Both end by unlocking and closing, or in a short wrong-code
 * phase that empties the pad. The delayed steps share one timer.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onKey } from '#/platform/keys';
import { commonUtils } from '#/utils/commonUtils';
import { lockRecord } from './lockRecord';
import { usePassword } from './PasswordProvider';

export type PadMode = 'new' | 'check';

export const CODE_LENGTH = 4;
export const WRONG_CODE_MS = 300;
const WRONG_CODE_IMPACT_MS = 100;
const UNLOCK_MS = 100;
export const NEXT_ENTRY_MS = 500;

const playImpact = () => {
  const { impactAsync, ImpactFeedbackStyle } = commonUtils.haptics;
  impactAsync(ImpactFeedbackStyle.Light);
};

/** What the keys do. Their handlers stay the same, so that a press draws the eggs alone. */
export const usePad = (mode: PadMode, onClose: () => void) => {
  const { setIsLock } = usePassword();
  const [filled, setFilled] = useState(0);
  const [isWrong, setIsWrong] = useState(false);
  // The digits live in a ref, so that a handler reads the latest ones even before the next render;
  // the state beside it holds just their number, for drawing.
  const entry = useRef('');
  const firstEntry = useRef('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);
  // With a tick every 100 ms and a wrong-code phase of 300 ms, the phone buzzes two or three
  // times.
  useEffect(() => {
    if (!isWrong) return;
    const impacts = setInterval(playImpact, WRONG_CODE_IMPACT_MS);
    return () => clearInterval(impacts);
  }, [isWrong]);

  const show = (digits: string) => {
    entry.current = digits;
    setFilled(digits.length);
  };
  // A new delayed step replaces the one still waiting, so two of them never run from the same
  // entry.
  const later = (delay: number, work: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(work, delay);
  };
  const close = () => {
    setIsLock(false);
    onClose();
  };

  // Forgets the first entry as well: after 1234 and then 1243 the choice of a new code starts
  // over.
  const refuse = () => {
    setIsWrong(true);
    later(WRONG_CODE_MS, () => {
      setIsWrong(false);
      firstEntry.current = '';
      show('');
    });
  };
  const check = (code: string) => {
    if (lockRecord.matches(code)) later(UNLOCK_MS, close);
    else refuse();
  };
  const choose = (code: string) => {
    if (!firstEntry.current) {
      firstEntry.current = code;
      later(NEXT_ENTRY_MS, () => show(''));
    } else if (firstEntry.current === code) {
      later(NEXT_ENTRY_MS, () => {
        lockRecord.write(code);
        close();
      });
    } else refuse();
  };

  const onPressNumber = (digit: number) => {
    playImpact();
    // A full entry takes no more digits, so a fifth press during the delay can't hand in the code
    // again.
    if (entry.current.length === CODE_LENGTH) return;
    const code = entry.current + digit;
    show(code);
    if (code.length < CODE_LENGTH) return;
    if (mode === 'new') choose(code);
    else check(code);
  };
  const onPressDelete = () => show(entry.current.slice(0, -1));

  // The key listener is set up once, on mounting. The effect event lets it still see the current
  // mode and onClose.
  const press = useEffectEvent((key: string) => {
    if (/^\d$/.test(key)) onPressNumber(Number(key));
    else if (key === 'Backspace') onPressDelete();
  });
  useEffect(() => onKey((key) => press(key)), []);

  return { filled, isWrong, close, onPressNumber, onPressDelete };
};
