import { SEALS_SPRITE_IMAGE, SPRITE_CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { SPRITE_DIARY_IMAGES } from '#/ui/pictures/diary';
import { DORMANT_SPRITES, UNLOCK_SPRITES } from '#/ui/pictures/dormant';
import { LANDING_PAGE_SPRITES_THIRD, LANDING_SPRITES_FIRST } from '#/ui/pictures/landing';
import { PET_SKIN_SPRITES } from '#/ui/pictures/petSkins';
import { isSheet } from '#/ui/pictures/sheet';
import { PET_SPACE_SPRITES } from '#/ui/pictures/shop';
import * as sprites from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { Section, Specimen } from './Specimen';

const { IMAGE_EMOTION_BASIC: _stills, ...moving } = sprites;
const TABLES = Object.entries({
  ...moving,
  PET_SPACE_SPRITES,
  PET_SKIN_SPRITES,
  SPRITE_CALENDAR_IMAGES,
  SEALS_SPRITE_IMAGE: Object.fromEntries(Object.values(SEALS_SPRITE_IMAGE).flat().entries()),
  SPRITE_DIARY_IMAGES,
  DORMANT_SPRITES,
  UNLOCK_SPRITES,
  LANDING_SPRITES_FIRST,
  LANDING_PAGE_SPRITES_THIRD,
}).map(([title, table]) => ({
  title,
  sheets: Object.entries<SpriteRecord>(isSheet(table) ? { [title]: table } : table),
}));

/** As wide as screens show a sheet's frame at most; its height follows. */
const widthOf = ({ source, columns }: SpriteRecord) =>
  Math.min((source as { width: number }).width / columns / 3, 335);

export function Sprites() {
  return TABLES.map(({ title, sheets }) => (
    <Section key={title} title={title}>
      {sheets.map(([name, sprite]) => (
        <Specimen key={name} name={name}>
          <LoopingSprite sprite={sprite} width={widthOf(sprite)} />
        </Specimen>
      ))}
    </Section>
  ));
}
