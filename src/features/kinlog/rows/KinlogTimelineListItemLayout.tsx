import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/kinlog';
import { Picture } from '#/ui/views/Picture';
import { KinlogVerticalTimelineImage } from './KinlogVerticalTimelineImage';
import { KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE } from './rowLayout';

type Props = { onPress?: () => void; onLongPress?: () => void; children: ReactNode };

/** What every row has: the thread at its left and a line below. */
export function KinlogTimelineListItemLayout({ onPress, onLongPress, children }: Props) {
  return (
    <Touchable activeOpacity={0.7} onPress={onPress} onLongPress={onLongPress} style={styles.row}>
      <KinlogVerticalTimelineImage style={styles.thread} />
      <View style={styles.side}>
        <View style={styles.content}>{children}</View>
        <Picture source={IMAGES.SCHEDULE_LIST_LINE_BOX} resizeMode="stretch" style={styles.line} />
      </View>
    </Touchable>
  );
}

const styles = {
  row: { flexDirection: 'row' },
  thread: { marginLeft: KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE },
  side: { flex: 1, marginRight: 12 },
  content: { alignItems: 'center', paddingTop: 12, paddingBottom: 10 },
  line: { width: '100%', height: 15, marginLeft: 9 },
} as const;
