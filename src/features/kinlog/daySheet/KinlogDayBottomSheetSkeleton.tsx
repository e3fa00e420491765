import { View } from 'react-native';
import { KinlogListSectionHeader } from '#/features/kinlog/rows/KinlogListSectionHeader';
import {
  KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE,
  TIME_LINE_IMAGE_WIDTH,
} from '#/features/kinlog/rows/rowLayout';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** The shape of one entry, while the day is on its way. */
export function KinlogDayBottomSheetSkeleton({ eventDate }: { eventDate: Date }) {
  const { mono300 } = usePairloTheme().theme.main.colors;
  return (
    <>
      <KinlogListSectionHeader date={eventDate} />
      <View style={[styles.entry, { borderColor: mono300 }]}>
        <PulsingBlock width={55} height={55} style={styles.seal} />
        <PulsingBlock width={54} height={12} style={styles.writer} />
        <PulsingBlock width={198} height={16} style={styles.text} />
      </View>
    </>
  );
}

const styles = {
  entry: {
    marginLeft: KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE,
    borderLeftWidth: TIME_LINE_IMAGE_WIDTH,
    paddingVertical: 18,
    alignItems: 'center',
  },
  seal: { borderRadius: 28 },
  writer: { borderRadius: 8, marginVertical: 8 },
  text: { borderRadius: 8 },
} as const;
