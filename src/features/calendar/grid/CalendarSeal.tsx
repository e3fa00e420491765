/*
 * Shows a seal's sprite sheet at the foot of its day and plays or resets it as isPlaying says. A
 * seal without a sprite draws nothing.
 */
import { useEffect, useRef, useState } from 'react';
import { getSealSprite } from '#/features/calendar/seals/sealSprite';
import type { Seal } from '#/features/calendar/seals/sealThemes';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';

type Props = { seal: Seal; size: number; isPlaying: boolean };

export function CalendarSeal({ seal, size, isPlaying }: Props) {
  const sprite = getSealSprite(seal);
  const sheet = useRef<SpriteSheetHandle>(null);
  // It never goes back to false, so callers give each seal its own key: another seal then mounts
  // afresh and waits for its own sheet.
  const [isLoaded, setIsLoaded] = useState(false);
  // The sheet gets no command before it has loaded. Loading runs this again, so an isPlaying set
  // earlier isn't lost.
  useEffect(() => {
    if (!isLoaded) return;
    if (isPlaying) sheet.current?.play({ type: 'uniq', fps: 5, loop: true });
    else sheet.current?.reset();
  }, [isLoaded, isPlaying]);

  return (
    sprite && (
      <OpacityAnimatedView duration={200} shouldStopAnimation={!isLoaded} style={styles.place}>
        <SpriteSheet {...sprite} ref={sheet} width={size} onLoad={() => setIsLoaded(true)} />
      </OpacityAnimatedView>
    )
  );
}

const styles = {
  place: { position: 'absolute', left: 0, right: 0, bottom: 0.5, alignItems: 'center' },
} as const;
