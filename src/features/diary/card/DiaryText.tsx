import { useEffect, useState } from 'react';
import { TypeWriter } from '../../../ui/text/TypeWriter';
import { Typography } from '../../../ui/text/Typography';

const TYPE_AFTER_MS = 700;
const LETTER_MS = 20;

type Props = { text: string; isTyped: boolean };

/** What the pet has written, letter by letter while the page is new. */
export function DiaryText({ text, isTyped }: Props) {
  const [isWaiting, setIsWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), TYPE_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isTyped ? (
    <TypeWriter variant="petDiary4" text={text} typeSpeed={LETTER_MS} isWaiting={isWaiting} />
  ) : (
    <Typography variant="petDiary4">{text}</Typography>
  );
}
