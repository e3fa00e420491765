import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/kinlog';
import { Picture } from '#/ui/views/Picture';
import { KinlogVerticalTimelineImage } from './KinlogVerticalTimelineImage';
import { KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE, TIME_LINE_IMAGE_WIDTH } from './rowLayout';

type Props = {
  onPress?: () => void;
  onLongPress?: () => void;
  /** What has presses of its own: it stands at the top, where the content leaves a place for it. */
  buttons?: ReactNode;
  children: ReactNode;
};

/** What every row has: the thread at its left and a line below. */
export function KinlogTimelineListItemLayout({ onPress, onLongPress, buttons, children }: Props) {
  const row = (
    <Touchable activeOpacity={0.7} onPress={onPress} onLongPress={onLongPress} style={styles.row}>
      <KinlogVerticalTimelineImage style={styles.thread} />
      <View style={styles.content}>{children}</View>
      <Picture source={IMAGES.SCHEDULE_LIST_LINE_BOX} resizeMode="stretch" style={styles.line} />
    </Touchable>
  );
  if (!buttons) return row;
  return (
    <View>
      {row}
      <View style={[styles.row, styles.buttons]}>{buttons}</View>
    </View>
  );
}

const styles = {
  row: {
    paddingLeft: KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE + TIME_LINE_IMAGE_WIDTH,
    paddingRight: 12,
  },
  thread: { left: KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE },
  content: { alignItems: 'center', paddingTop: 12, paddingBottom: 10 },
  buttons: {
    position: 'absolute',
    top: 12,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  line: { width: 'auto', height: 15, marginLeft: 9 },
} as const;
