import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { useIsConnected } from '#/app/session/useIsConnected';
import { hasNativeDriver, isMotionReduced } from '#/platform/motion';
import { FloatingImageButton } from '#/ui/buttons/FloatingImageButton';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';

type Props = { onPress: () => void; size?: number; zIndex?: number; style?: StyleProp<ViewStyle> };

/** Grows whenever its page comes into sight. Without a partner there is none. */
export function AddDiaryButton({ onPress, size = 80, zIndex = 99, style }: Props) {
  const { t } = useTranslation();
  const isConnected = useIsConnected();
  const [scale] = useState(() => new Animated.Value(0));
  useFocusEffect(
    useCallback(() => {
      const growTo = (toValue: number) =>
        Animated.timing(scale, {
          toValue,
          duration: isMotionReduced() ? 0 : 300,
          useNativeDriver: hasNativeDriver,
        }).start();
      growTo(1);
      return () => growTo(0);
    }, [scale]),
  );
  if (!isConnected) return null;
  return (
    <View style={[style, styles.place, { zIndex }]}>
      <FloatingImageButton
        source={CALENDAR_IMAGES.ADD_SCHEDULE_BUTTON}
        size={size}
        scaleAnimValue={scale}
        aria-label={t('kinlog.scheduleTitle')}
        onPress={onPress}
      />
    </View>
  );
}

const styles = { place: { position: 'absolute', right: 12, bottom: 12 } } as const;
