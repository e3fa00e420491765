import { StyleSheet, View } from 'react-native';
import { SPRITE_CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';

const SPRITE = { ...SPRITE_CALENDAR_IMAGES.DELETE, fps: 7 };

/** The pencil rubs something out. */
export function KinlogDeleteSpriteSheet() {
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <LoopingSprite sprite={SPRITE} width={100} />
    </View>
  );
}

const styles = { cover: { zIndex: 9, alignItems: 'center', justifyContent: 'center' } } as const;
