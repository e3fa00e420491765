/*
 * Draws the message that the snackbar store holds at the foot of the screen, inside OnTop.
 * Snackbar decides whether it may show, and SnackbarBox lays out its text and handles the press.
 * Holding it back for a question or for isQuiet doesn't clear it from the store, so it can come
 * back afterwards.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { OnTop } from '#/platform/OnTop';
import { hideSnackbar, type SnackbarOptions, useSnackbar } from '#/platform/snackbar';
import { isAsking, useQuestions } from '#/platform/standIn/dialogs';
import { Touchable } from '#/ui/buttons/Touchable';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** What the app says in passing, at the foot. Its box always stands, or nobody reads it out. */
export function Snackbar({ isQuiet }: { isQuiet: boolean }) {
  const isWaiting = useQuestions(isAsking);
  const shown = useSnackbar((state) => state.shown);
  const snackbar = isQuiet || isWaiting ? undefined : shown;
  // With box-none the foot itself takes no touches, so the page beside the message can still be
  // pressed.
  return (
    <OnTop news={snackbar}>
      <View style={styles.foot} aria-live="polite" pointerEvents="box-none">
        {snackbar && <SnackbarBox {...snackbar} />}
      </View>
    </OnTop>
  );
}

function SnackbarBox({ text, hasButton, onPress }: SnackbarOptions) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const press = () => {
    // Hidden first, so that a message which onPress shows isn't taken away by this call.
    hideSnackbar();
    onPress?.();
  };
  const look = [styles.paper, { backgroundColor: colors.waitingFill, borderColor: colors.ink }];
  // Only a text with a line break has a title: three lines give the first as title and the other
  // two beneath it, while a single line leaves lines empty and is drawn whole in the regular
  // weight.
  const [title, ...lines] = text.split('\n');
  const message = (
    <Typography variant="body1Regular" textAlign="left" style={styles.text}>
      {lines.length > 0 ? (
        <>
          <Typography variant="body1Bold" textAlign="left">
            {title}
          </Typography>
          {`\n${lines.join('\n')}`}
        </>
      ) : (
        text
      )}
    </Typography>
  );
  // Without a button of its own, the whole paper is the thing to press.
  if (onPress && !hasButton) {
    return (
      <Touchable style={look} onPress={press}>
        {message}
      </Touchable>
    );
  }
  // With a button, only the button answers a press; with neither button nor onPress, nothing does.
  return (
    <View style={look}>
      {message}
      {hasButton && (
        <Touchable onPress={press} style={styles.press}>
          <Typography variant="body1Bold" style={[styles.action, { borderColor: colors.ink }]}>
            {t('snackbar.go')}
          </Typography>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The button is at least 44 high, which makes it easy to hit, but its margins of -10 take 20 off
 * again, so at that height it claims just 24 of the row.
 */
const styles = {
  foot: { alignItems: 'center', marginTop: 'auto', padding: 12, paddingBottom: 28 },
  paper: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 406,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: 16,
    boxShadow: '0 4px 16px rgba(90, 72, 64, 0.18)',
  },
  // A long address breaks, and leaves the button its place.
  text: { flex: 1, minWidth: 0 },
  press: { minHeight: 44, marginVertical: -10, justifyContent: 'center' },
  action: { borderBottomWidth: 1 },
} as const;
