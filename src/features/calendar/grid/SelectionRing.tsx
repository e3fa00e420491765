import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver, isMotionReduced } from '#/platform/motion';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { Picture } from '#/ui/views/Picture';

type Props = { isBouncing?: boolean; onBounced: () => void; tintColor?: string };

export function SelectionRing({ isBouncing = false, onBounced, tintColor }: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  const end = useEffectEvent(onBounced);
  useEffect(() => {
    if (!isBouncing) return;
    const to = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: isMotionReduced() ? 0 : 300,
        useNativeDriver: hasNativeDriver,
      });
    Animated.sequence([to(1.3), to(1)]).start(() => end());
  }, [isBouncing, scale]);

  return (
    <Animated.View style={[styles.ring, { transform: [{ scale }] }]}>
      <Picture
        source={CALENDAR_IMAGES.DAY_SELECTED}
        tintColor={tintColor}
        resizeMode="contain"
        style={styles.picture}
      />
    </Animated.View>
  );
}

const styles = {
  ring: { position: 'absolute', top: 5, left: 0 },
  picture: { width: 22, height: 22 },
} as const;
