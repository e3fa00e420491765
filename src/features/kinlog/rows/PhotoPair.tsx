import { View } from 'react-native';
import { PhotoButton } from '#/features/calendar/PhotoButton';
import type { KinlogPhoto } from '#/features/kinlog/kinlogTimelineListItem';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { photos?: readonly KinlogPhoto[]; isGrayscaled?: boolean; text: string };

/** A print from each of the two, joined by a heart that is grey until there is one. */
export function PhotoPair({ photos = [], isGrayscaled, text }: Props) {
  const { mono400 } = usePairloTheme().theme.main.colors;
  return (
    <>
      <View style={styles.prints}>
        <PhotoButton {...photos[0]} isGrayscaled={isGrayscaled} disabled />
        {photos.length ? (
          <Picture source={ICONS.HEART_PINK} style={styles.heart} />
        ) : (
          <Picture source={ICONS.HEART} tintColor={mono400} style={styles.heart} />
        )}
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
