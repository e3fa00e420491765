import { StyleSheet, View } from 'react-native';
import { KinlogPencilLoadingSpriteSheet } from '#/features/calendar/steps/KinlogPencilLoadingSpriteSheet';
import { StepViewerType } from '#/features/calendar/steps/stepSprites';

/** Days are on their way. */
export function PencilOverlay({ isFullScreen = false }: { isFullScreen?: boolean }) {
  return (
    <View style={[styles.top, isFullScreen && StyleSheet.absoluteFill]}>
      <KinlogPencilLoadingSpriteSheet step={StepViewerType.third} />
    </View>
  );
}

const styles = {
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 100,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
} as const;
