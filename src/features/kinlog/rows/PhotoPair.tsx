import { View } from 'react-native';
import { PhotoButton } from '#/features/calendar/PhotoButton';
import type { KinlogPhoto } from '#/features/kinlog/kinlogTimelineListItem';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = { photos?: readonly KinlogPhoto[]; isGrayscaled?: boolean; text: string };

/** A print from each of the two, joined by a heart that is grey until there is one. */
export function PhotoPair({ photos = [], isGrayscaled, text }: Props) {
  return (
    <>
      <View style={styles.prints}>
        <PhotoButton {...photos[0]} isGrayscaled={isGrayscaled} disabled />
        <Picture source={photos.length ? ICONS.HEART_PINK : ICONS.HEART} style={styles.heart} />
        <PhotoButton
          {...photos[1]}
          isGrayscaled={isGrayscaled}
          horizontalPosition="right"
          disabled
        />
      </View>
      <Typography variant="body2Regular" textAlign="center" style={styles.text}>
        {text}
      </Typography>
    </>
  );
}

const styles = {
  prints: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heart: { width: 14, height: 14 },
  text: { marginTop: 10 },
} as const;
