import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { useLandingScale } from './useLandingScale';

export function LandingSprite({ sprite }: { sprite: SpriteRecord }) {
  const width = 375 * useLandingScale();
  return <LoopingSprite key={width} sprite={sprite} width={width} />;
}
