import type { ImageStyle, StyleProp } from 'react-native';
import { IMAGES } from '#/ui/pictures/kinlog';
import { Picture } from '#/ui/views/Picture';
import { TIME_LINE_IMAGE_WIDTH } from './rowLayout';

/** The thread that ties the days together, as high as its row. */
export function KinlogVerticalTimelineImage({ style }: { style?: StyleProp<ImageStyle> }) {
  return <Picture source={IMAGES.TIME_LINE} resizeMode="stretch" style={[styles.thread, style]} />;
}

const styles = {
  thread: { position: 'absolute', top: 0, width: TIME_LINE_IMAGE_WIDTH, height: '100%' },
} as const;
