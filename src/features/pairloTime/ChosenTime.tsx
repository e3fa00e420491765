import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import { usePairloTimeStore } from './usePairloTimeStore';

/** The chosen time on a stage of its own. */
export function ChosenTime({ label }: { label?: string }) {
  const time = usePairloTimeStore((state) => state.selectedLocalTime);
  return (
    <View style={styles.stage}>
      <Picture source={IMAGES.TIME_PATCH} style={styles.patch} />
      {label && <Typography variant="body1Regular">{label}</Typography>}
      <Typography variant="heading1" aria-live="polite">
        {time}
      </Typography>
    </View>
  );
}

const styles = {
  stage: { alignItems: 'center', gap: 8 },
  patch: { position: 'absolute', top: '50%', marginTop: -75, width: 280, height: 150 },
} as const;
