import { Pressable, Text, View } from 'react-native';
import { OnTop } from '../OnTop';
import { type Banner, hideBanner, useBanner } from './banner';
import { PHONE } from './look';
import { words } from './words';

/** The notification at the top. Its box always stands, or nobody reads it out. */
export function Notices() {
  const banner = useBanner((state) => state.shown);
  return (
    <OnTop news={banner}>
      <View style={styles.top} aria-live="polite" pointerEvents="box-none">
        {banner && <BannerBox {...banner} />}
      </View>
    </OnTop>
  );
}

function BannerBox({ title, body, onPress }: Banner) {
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

const styles = {
  top: { alignItems: 'center', paddingTop: 8, paddingHorizontal: 8 },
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
} as const;
