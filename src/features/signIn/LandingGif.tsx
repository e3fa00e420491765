import { View } from 'react-native';
import { defaultLanguage } from '#/locales/i18n';
import { GIFS } from '#/ui/pictures/gifs';
import { LANDING_IMAGE_SECOND } from '#/ui/pictures/landing';
import { Picture } from '#/ui/views/Picture';
import { useLandingScale } from './useLandingScale';

/** The pet moves on a picture that stands still. */
export function LandingGif() {
  const scale = useLandingScale();
  const size = 375 * scale;
  const petSize = 185 * scale;
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Picture
        source={LANDING_IMAGE_SECOND[defaultLanguage]}
        style={[styles.picture, { width: size, height: size }]}
      />
      <Picture
        source={GIFS.LANDING_PAGE_MOTION_2}
        style={{ width: petSize, height: petSize, transform: [{ translateX: -40 * scale }] }}
      />
    </View>
  );
}

const styles = {
  box: { alignItems: 'center', justifyContent: 'flex-end' },
  picture: { position: 'absolute' },
} as const;
