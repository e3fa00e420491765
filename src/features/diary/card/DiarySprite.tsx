import { DIARY_MAX_LEVEL } from '#/rules';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { type SpriteRecord, SpriteSheet } from '#/ui/sprites/SpriteSheet';

type Props = { sprite: SpriteRecord; level: number; width: number };

/** A page's picture, which comes to life at its highest level. */
export const DiarySprite = ({ sprite, level, width }: Props) =>
  level >= DIARY_MAX_LEVEL ? (
    <LoopingSprite sprite={sprite} width={width} />
  ) : (
    <SpriteSheet {...sprite} width={width} />
  );
