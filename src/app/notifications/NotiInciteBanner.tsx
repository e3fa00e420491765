/*
 * Draws a pressable banner with a text over a background picture, and tells analytics when it
 * appears and when it is pressed. What a press leads to is left to the caller.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import type { LanguageCode } from '#/locales/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = {
  text: string;
  locale: LanguageCode;
  /** For analytics. */
  currentScreen: string;
  onPressBanner?: () => void;
};

/** Pobby reminds of notifications that are off. */
export function NotiInciteBanner({ text, locale, currentScreen, onPressBanner }: Props) {
  // Sent after mounting and again when currentScreen changes. A new text or locale alone counts as
  // no further view.
  useEffect(() => {
    track(EventKey.ALARM_NOTIFICATION_BANNER_PAGEVIEW, { current_screen: currentScreen });
  }, [currentScreen]);

  const handlePress = () => {
    // The caller's handler is optional and runs first: without one the press is still tracked, but
    // a handler that throws keeps the click from being tracked.
    onPressBanner?.();
    track(EventKey.ALARM_NOTIFICATION_BANNER_CLICK, { current_screen: currentScreen });
  };

  return (
    <Touchable onPress={handlePress} style={styles.banner}>
      <Picture source={IMAGES.BANNER_BACKGROUND_WHITE} style={styles.face} />
      <View style={styles.textBox}>
        <Typography
          variant={locale === 'ko' || locale === 'en' ? 'petDiary3' : 'itemBody'}
          textAlign="left"
        >
          {text}
        </Typography>
        <Picture source={IMAGES.POBBY_NOTIFICATION} style={styles.pobby} />
      </View>
    </Touchable>
  );
}

/**
 * The face has no offsets, so the banner's centring puts it right behind the text box of the same
 * size. The paddings leave the text 295 - 16 - 42 = 237 in width.
 */
const styles = {
  banner: {
    width: 375,
    maxWidth: '100%',
    height: 90,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  face: { position: 'absolute', width: 295, height: 80 },
  textBox: {
    width: 295,
    height: 80,
    justifyContent: 'center',
    paddingLeft: 16,
    paddingRight: 42,
    paddingBottom: 7,
  },
  pobby: { position: 'absolute', top: -5, right: -10, width: 66, height: 50 },
} as const;
