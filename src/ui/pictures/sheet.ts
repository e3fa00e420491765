import type { ImageSourcePropType } from 'react-native';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';

/** The app's own sheets hold all their frames in one row. */
export const sheet = (
  source: ImageSourcePropType,
  columns: number,
  fps: number,
  animations: SpriteRecord['animations'],
): SpriteRecord => ({ source, rows: 1, columns, fps, animations });

/** Every frame in order. */
export const upTo = (count: number) => Array.from({ length: count }, (_, frame) => frame);

/** Whether an entry of a registry is one sheet, not a table of them. */
export const isSheet = (entry: object): entry is SpriteRecord => 'columns' in entry;
