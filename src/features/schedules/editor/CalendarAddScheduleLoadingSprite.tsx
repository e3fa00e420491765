import { View } from 'react-native';
import { LoadingView } from '#/ui/loading/LoadingView';
import { SPRITE_CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';

const SPRITE = { ...SPRITE_CALENDAR_IMAGES.DEFAULT, fps: 10 };

/** The pencil draws all steps while they are being saved. */
export function CalendarAddScheduleLoadingSprite() {
  return (
    <LoadingView
      visible
      renderLoadingComponent={() => (
        <View style={styles.pencil}>
          <LoopingSprite sprite={SPRITE} width={107} />
        </View>
      )}
      style={styles.cover}
    />
  );
}

const styles = {
  pencil: { paddingLeft: 15 },
  cover: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
} as const;
