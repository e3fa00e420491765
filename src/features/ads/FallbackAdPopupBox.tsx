import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { AnalyticsEvent } from '#/app/analytics/analyticsHub';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useAppState } from '#/app/hooks/useAppState';
import { Button } from '#/ui/buttons/Button';
import { PopupModal } from '#/ui/popups/PopupModal';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { CountdownRing } from './CountdownRing';
import { useFallbackAd } from './useFallbackAd';

type BoxProps = {
  onPressRewardedCallback: () => void;
  remainSeconds?: number;
  properties: AnalyticsEvent['properties'];
};

/** Stands in for an ad that can't be shown, and gives the same reward. */
export function FallbackAdPopupBox({ isVisible, ...props }: BoxProps & { isVisible: boolean }) {
  const { t } = useTranslation();
  const { mono200 } = usePairloTheme().theme.main.colors;
  const { value } = useFallbackAd();
  const [luck] = useState(Math.random);
  const uri = value?.imgUris[Math.floor(luck * value.imgUris.length)]?.uri;

  return (
    <PopupModal visible={isVisible} label={t('home.ad')} duration={0} isWide shade={mono200}>
      <Box uri={uri} {...props} />
    </PopupModal>
  );
}

function Box({
  uri,
  onPressRewardedCallback,
  remainSeconds = 15,
  properties,
}: BoxProps & { uri?: string }) {
  const { t } = useTranslation();
  const { mono200 } = usePairloTheme().theme.main.colors;
  const [elapsed, setElapsed] = useState(0);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const isPaused = useAppState().appState === 'background';
  const isOver = elapsed >= remainSeconds;

  const trackPageView = useEffectEvent(() => track(EventKey.AD_PAIRLO_PAGEVIEW, properties));
  useEffect(() => trackPageView(), []);

  useEffect(() => {
    if (isPaused || isOver) return;
    const timer = setInterval(() => setElapsed((seconds) => seconds + 1), 1000);
    return () => clearInterval(timer);
  }, [isPaused, isOver]);

  return (
    <View style={[styles.box, { backgroundColor: mono200 }]}>
      <View style={styles.countdown}>
        <CountdownRing
          seconds={remainSeconds}
          // Whole seconds that are still to come: the one that runs doesn't count.
          secondsLeft={Math.max(0, remainSeconds - elapsed - 1)}
          isPaused={isPaused}
        />
      </View>
      <Picture source={{ uri }} resizeMode="contain" style={styles.picture} />
      <View style={styles.button}>
        <Button
          title={t('common.confirm')}
          disabled={!isOver || isConfirmed}
          onPress={() => {
            setIsConfirmed(true);
            onPressRewardedCallback();
          }}
        />
      </View>
    </View>
  );
}

const styles = {
  box: { flex: 1, borderRadius: 5, paddingVertical: 50, justifyContent: 'space-between' },
  countdown: { alignItems: 'flex-end', paddingHorizontal: 20 },
  picture: { flex: 1, width: '100%' },
  button: { alignItems: 'center' },
} as const;
