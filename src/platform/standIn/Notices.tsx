import { Pressable, Text, View } from 'react-native';
import { hideSnackbar, useSnackbar } from '../snackbar';
import { hideBanner, useBanner } from './banner';
import { PHONE } from './look';
import { OnTop } from './OnTop';
import { words } from './words';

/** The notification at the top and the snackbar at the foot. Their boxes always stand, or nobody reads them out. */
export function Notices() {
  return (
    <OnTop>
      <View style={styles.top} aria-live="polite" pointerEvents="box-none">
        <BannerBox />
      </View>
      <View style={styles.foot} aria-live="polite" pointerEvents="box-none">
        <SnackbarBox />
      </View>
    </OnTop>
  );
}

function BannerBox() {
  const banner = useBanner((state) => state.shown);
  if (!banner) return null;
  const { title, body, onPress } = banner;
  return (
    <Pressable
      role="button"
      aria-label={[title, body].filter(Boolean).join('\n')}
      style={styles.banner}
      onPress={() => {
        hideBanner();
        onPress?.();
      }}
    >
      <Text style={styles.sender}>{words.app}</Text>
      {title && <Text style={styles.title}>{title}</Text>}
      {body && (
        <Text style={styles.body} numberOfLines={4}>
          {body}
        </Text>
      )}
    </Pressable>
  );
}

function SnackbarBox() {
  const snackbar = useSnackbar((state) => state.shown);
  if (!snackbar) return null;
  const { text, action, onPress, maxLines } = snackbar;
  const press = () => {
    hideSnackbar();
    onPress?.();
  };
  const message = (
    <Text style={styles.snackbarText} numberOfLines={maxLines}>
      {text}
    </Text>
  );
  if (onPress && !action) {
    return (
      <Pressable role="button" style={styles.snackbar} onPress={press}>
        {message}
      </Pressable>
    );
  }
  return (
    <View style={styles.snackbar}>
      {message}
      {action && (
        <Pressable role="button" aria-label={action} onPress={press} style={styles.press}>
          <Text style={styles.action}>{action}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = {
  top: { alignItems: 'center', paddingTop: 8, paddingHorizontal: 8 },
  foot: { alignItems: 'center', marginTop: 'auto', padding: 12, paddingBottom: 28 },
  banner: {
    width: '100%',
    maxWidth: 414,
    padding: 14,
    borderRadius: 20,
    backgroundColor: PHONE.paper,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.2)',
  },
  sender: { fontFamily: PHONE.font, fontSize: 12, color: PHONE.faintText },
  title: { fontFamily: PHONE.font, fontSize: 15, fontWeight: '600', color: PHONE.text },
  body: { fontFamily: PHONE.font, fontSize: 15, lineHeight: 20, color: PHONE.text },
  snackbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 406,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: PHONE.dark,
  },
  snackbarText: {
    flex: 1,
    // A long address breaks, and leaves the button its place.
    minWidth: 0,
    fontFamily: PHONE.font,
    fontSize: 15,
    lineHeight: 20,
    color: PHONE.white,
  },
  press: { minHeight: 44, marginVertical: -12, justifyContent: 'center' },
  action: { fontFamily: PHONE.font, fontSize: 15, fontWeight: '600', color: PHONE.lightBlue },
} as const;
