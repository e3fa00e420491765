import { SEALS_SPRITE_IMAGE } from '#/ui/pictures/calendar';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import type { Seal } from './sealThemes';

const themes: Record<number, readonly SpriteRecord[]> = SEALS_SPRITE_IMAGE;

/** Nothing for a seal that this version of the app doesn't know. */
export const getSealSprite = ({ themeType, sealType }: Seal) => themes[themeType]?.[sealType];
