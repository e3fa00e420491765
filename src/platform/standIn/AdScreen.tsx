import { useEffect, useEffectEvent, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import nap from '#/assets/images/noHistory.png';
import { useBack } from '#/platform/backButton';
import { TopModal } from '../TopModal';
import { PHONE } from './look';
import { words } from './words';

const SECONDS = 3;
const INK = '#5a4840';

type Props = {
  isRewarded: boolean;
  unitId: string;
  onEarned: () => void;
  onClose: () => void;
};

/** Fills the screen for some seconds and can be closed early; the reward comes only at its end. */
export function AdScreen({ isRewarded, unitId, onEarned, onClose }: Props) {
  const [secondsLeft, setSecondsLeft] = useState(SECONDS);
  useBack(true, onClose);

  const end = useEffectEvent(() => {
    if (isRewarded) onEarned();
    onClose();
  });
  useEffect(() => {
    if (!secondsLeft) return end();
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  return (
    <TopModal visible animationType="fade" aria-label={words.ad} onRequestClose={onClose}>
      <View style={styles.page}>
        <View style={styles.head}>
          <Text style={styles.small}>
            {isRewarded ? words.rewardIn(secondsLeft) : `${words.ad} · ${secondsLeft}`}
          </Text>
          <Pressable
            role="button"
            aria-label={words.closeAd}
            onPress={onClose}
            style={styles.closeArea}
          >
            <Text style={styles.close}>✕</Text>
          </Pressable>
        </View>
        <Image source={nap} style={styles.picture} />
        <Text style={styles.title}>{words.adStandIn}</Text>
        <Text style={styles.small}>{unitId}</Text>
      </View>
    </TopModal>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 20,
    backgroundColor: '#fdeac6',
  },
  head: {
    position: 'absolute',
    top: 44,
    left: 20,
    right: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  closeArea: { padding: 14, margin: -14 },
  picture: { width: 180, height: 180 },
  title: {
    fontFamily: PHONE.font,
    fontSize: 18,
    lineHeight: 28,
    textAlign: 'center',
    color: INK,
  },
  small: { fontFamily: PHONE.font, fontSize: 13, color: INK },
  close: { fontFamily: PHONE.font, fontSize: 22, color: INK },
});
