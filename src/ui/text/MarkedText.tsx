import { Typography, type TypographyProps } from './Typography';

type Props = TypographyProps & {
  children: string;
  markedVariant: TypographyProps['variant'];
};

/** Draws what stands between "<1>" and "</1>" in a style of its own. */
export function MarkedText({ children, markedVariant, ...props }: Props) {
  // From the first mark to the last: a nickname between them may hold anything.
  const [, before, marked, after] = /^(.*?)<1>(.*)<\/1>(.*)$/s.exec(children) ?? ['', children];
  return (
    <Typography {...props}>
      {before}
      <Typography variant={markedVariant}>{marked}</Typography>
      {after}
    </Typography>
  );
}
