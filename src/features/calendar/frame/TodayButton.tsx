import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver } from '#/platform/motion';
import { FloatingImageButton } from '#/ui/buttons/FloatingImageButton';
import { IMAGES } from '#/ui/pictures/kinlog';

type Props = { isVisible: boolean; onPress: () => void };

/** Leads back to today. It can be pressed until it has faded away. */
export function TodayButton({ isVisible, onPress }: Props) {
  const { t } = useTranslation();
  const [opacity] = useState(() => new Animated.Value(0));
  const [isThere, setIsThere] = useState(isVisible);
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    });
    fade.start(({ finished }) => {
      if (finished) setIsThere(isVisible);
    });
    return () => fade.stop();
  }, [isVisible, opacity]);

  return (
    (isVisible || isThere) && (
      <Animated.View style={[styles.place, { opacity }]}>
        <FloatingImageButton
          source={IMAGES.KINLOG_TODAY_BUTTON}
          imageStyle={styles.picture}
          aria-label={t('kinlog.today')}
          onPress={onPress}
        />
      </Animated.View>
    )
  );
}

const styles = {
  place: { position: 'absolute', bottom: 28, width: 99, alignSelf: 'center', zIndex: 99 },
  picture: { width: 99, height: 37 },
} as const;
