import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';

type SpriteDetail = {
  source: string;
  width: number;
  height: number;
  rows: number;
  columns: number;
  fps: number;
  animations: { basic: readonly number[] };
};

/** A sheet from the server, as the app's own sheets are described. */
export const spriteOf = ({ source, width, height, ...sheet }: SpriteDetail): SpriteRecord => ({
  ...sheet,
  source: { uri: source, width, height },
});
