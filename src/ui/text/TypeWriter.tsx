import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { isMotionReduced } from '#/platform/motion';
import { Typography, type TypographyProps } from './Typography';

type Props = Omit<TypographyProps, 'children'> & {
  text: string;
  /** Milliseconds between two steps. */
  typeSpeed?: number;
  /** Letters revealed in each step. */
  typeCount?: number;
  /** Until then nothing is typed. */
  isWaiting?: boolean;
};

/** Reveals a text letter by letter; a new text starts anew. */
export function TypeWriter(props: Props) {
  return <Reveal key={props.text} {...props} />;
}

function Reveal({ text, typeSpeed = 50, typeCount = 1, isWaiting = false, ...props }: Props) {
  const letters = [...text];
  const [typed, setTyped] = useState(isMotionReduced() ? letters.length : 0);
  const isWritten = typed >= letters.length;
  useEffect(() => {
    if (isWritten || isWaiting) return;
    const timer = setTimeout(() => setTyped(typed + typeCount), typeSpeed);
    return () => clearTimeout(timer);
  }, [typed, isWritten, isWaiting, typeSpeed, typeCount]);

  const shown = isWaiting ? 0 : typed + 2;
  // The hidden rest is laid out too, so that no line breaks anew while typing.
  return (
    <Typography aria-label={text} {...props}>
      {letters.slice(0, shown).join('')}
      <Text style={styles.hidden}>{letters.slice(shown).join('')}</Text>
    </Typography>
  );
}

const styles = { hidden: { color: 'transparent' } } as const;
