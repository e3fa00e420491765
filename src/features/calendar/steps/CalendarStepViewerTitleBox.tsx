import { Typography } from '#/ui/text/Typography';

export function CalendarStepViewerTitleBox({ title }: { title: string }) {
  return (
    <Typography role="heading" variant="title3Bold" style={styles.title}>
      {title}
    </Typography>
  );
}

// At its side lies the way out.
const styles = { title: { marginTop: 24, marginBottom: 30, marginHorizontal: 42 } } as const;
