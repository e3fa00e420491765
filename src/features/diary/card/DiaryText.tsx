import { useEffect, useState } from 'react';
import { TypeWriter } from '#/ui/text/TypeWriter';
import { Typography } from '#/ui/text/Typography';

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
  const look = { variant: 'petDiary4', style: styles.text } as const;
  return isTyped ? (
    <TypeWriter {...look} text={text} typeSpeed={LETTER_MS} isWaiting={isWaiting} />
  ) : (
    <Typography {...look}>{text}</Typography>
  );
}

// Four lines end above the stickers, in every language.
const styles = { text: { lineHeight: 18 } } as const;
