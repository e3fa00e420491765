import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, View } from 'react-native';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { IconTextButton } from './IconTextButton';
import type { SocialProviderId } from './socialLogin';

type Props = { id: SocialProviderId; isLastUsed: boolean; onPress: () => void };

const looks: Record<
  SocialProviderId,
  { source: ImageSourcePropType; roundSource?: ImageSourcePropType; roundSize: number }
> = {
  apple: { source: ICONS.APPLE, roundSize: 46 },
  google: { source: ICONS.GOOGLE, roundSize: 46 },
  kakao: { source: ICONS.KAKAO, roundSource: ICONS.KAKAO_ROUNDED, roundSize: 46 },
  facebook: { source: ICONS.FACEBOOK, roundSource: ICONS.FACEBOOK_ROUNDED, roundSize: 45 },
  line: { source: ICONS.LINE, roundSource: ICONS.LINE_ROUNDED, roundSize: 46 },
};

export function WideProviderButton({ id, isLastUsed, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const { background, underlay, text } = colors[id];
  const hairline = background === colors.mono100 ? colors.hairline : 'transparent';
  return (
    <View style={isLastUsed && styles.above}>
      <IconTextButton
        title={t(`social.${id}Login`)}
        source={looks[id].source}
        iconTintColor={id === 'apple' ? colors.mono100 : undefined}
        textVariant="body1Bold"
        backgroundColor={background}
        underlayColor={underlay}
        textColor={text}
        borderColor={isLastUsed ? colors.main700 : hairline}
        onPress={onPress}
      />
      {isLastUsed && <Finger style={styles.fingerAtCorner} />}
    </View>
  );
}

export function RoundProviderButton({ id, isLastUsed, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const { roundSource, roundSize } = looks[id];
  return (
    <View style={[styles.ring, isLastUsed && { borderColor: colors.main700 }]}>
      <IconButton
        source={roundSource}
        size={roundSize}
        onPress={onPress}
        aria-label={t(`social.${id}Login`)}
      />
      {isLastUsed && <Finger style={styles.fingerBelow} />}
    </View>
  );
}

function Finger({ style }: { style: { right: number; bottom: number } }) {
  return (
    <View style={[styles.finger, style]} pointerEvents="none">
      <Picture source={IMAGES.INDICATOR_FINGER} style={styles.fingerPicture} />
    </View>
  );
}

const styles = {
  // Over the next button.
  above: { zIndex: 1 },
  ring: { padding: 2, borderWidth: 1, borderRadius: 30, borderColor: 'transparent' },
  finger: { position: 'absolute' },
  fingerPicture: { width: 52, height: 52 },
  fingerAtCorner: { right: -12, bottom: -26 },
  fingerBelow: { right: -18, bottom: -36 },
} as const;
