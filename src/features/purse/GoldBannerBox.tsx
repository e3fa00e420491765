/*
 * Draws a pressable banner for the gold membership with a picture overlapping its left end. An
 * empty text counts as none and falls back to the translated default.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = { text?: string; onPress: () => void };

/** Offers the gold membership at the foot of its parent. */
export function GoldBannerBox({ text, onPress }: Props) {
  const { t } = useTranslation();
  const isKorean = useGlobalStore((state) => state.coupleLocale === 'ko');
  return (
    <Touchable onPress={onPress} style={[styles.box, { width: isKorean ? 280 : 295 }]}>
      <View style={[styles.banner, { width: isKorean ? 240 : 255 }]}>
        <Picture
          source={IMAGES.BACKGROUND_BANNER}
          resizeMode="stretch"
          style={[StyleSheet.absoluteFill, styles.face]}
        />
        <Typography variant="banner">{text || t('sp1101.goldBanner')}</Typography>
      </View>
      <Picture source={IMAGES.PAIRLO_GOLD} style={styles.gold} />
    </Touchable>
  );
}

/**
 * The box is 40 wider than the banner in both locales, and aligning to the end leaves that space
 * on the left. The gold picture reaches from -8 to 82, thus 42 into the banner; the text starts at
 * 80, so a change to one width needs the others checked.
 */
const styles = {
  box: { position: 'absolute', bottom: 0, alignSelf: 'center', alignItems: 'flex-end' },
  banner: { height: 50, paddingLeft: 40, justifyContent: 'center' },
  face: { width: '100%', height: '100%' },
  gold: { position: 'absolute', left: -8, bottom: -14, width: 90, height: 90 },
} as const;
