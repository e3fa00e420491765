import { View } from 'react-native';
import { useIsConnected } from '#/app/session/useIsConnected';
import { PhotoButton } from '#/features/calendar/PhotoButton';
import type { KinlogPhoto } from '#/features/kinlog/kinlogTimelineListItem';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { KinlogTimelineListItemLayout } from './KinlogTimelineListItemLayout';

type Props = {
  photos?: readonly KinlogPhoto[];
  isGrayscaled?: boolean;
  text: string;
  onPress: () => void;
  /** On one of the two prints, which can be empty. */
  onPressPrint: (photo?: KinlogPhoto) => void;
};

/** A print from each of the two, joined by a heart that is grey until there is one. An empty one waits for the partner. */
export function PhotoRow({ photos = [], isGrayscaled, text, onPress, onPressPrint }: Props) {
  const { mono400 } = usePairloTheme().theme.main.colors;
  const canAdd = useIsConnected();
  const [left, right] = photos;
  return (
    <KinlogTimelineListItemLayout
      onPress={onPress}
      buttons={
        <View style={styles.prints}>
          <PhotoButton
            {...left}
            isGrayscaled={isGrayscaled}
            disabled={!left && !canAdd}
            label={`1 / 2, ${text}`}
            onPress={() => onPressPrint(left)}
          />
          {left ? (
            <Picture source={ICONS.HEART_PINK} style={styles.heart} />
          ) : (
            <Picture source={ICONS.HEART} tintColor={mono400} style={styles.heart} />
          )}
          <PhotoButton
            {...right}
            isGrayscaled={isGrayscaled}
            disabled={!right && !canAdd}
            label={`2 / 2, ${text}`}
            horizontalPosition="right"
            onPress={() => onPressPrint(right)}
          />
        </View>
      }
    >
      <Typography variant="body2Regular" style={styles.text}>
        {text}
      </Typography>
    </KinlogTimelineListItemLayout>
  );
}

const PRINT_HEIGHT = 133;

const styles = {
  // On the smallest phones they stand closer, clear of the thread.
  prints: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '97%',
    maxWidth: 296,
    pointerEvents: 'box-none',
  },
  heart: { width: 14, height: 14 },
  text: { marginTop: PRINT_HEIGHT + 10 },
} as const;
