/*
 * Builds the seals on offer from the sprite images and lays them out as a centred grid. A seal's
 * place in its pack's image list becomes its sealType, so reordering those images would change
 * which seal a saved entry shows.
 */
import type { ListRenderItem } from '@shopify/flash-list';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { LongList } from '#/ui/lists/LongList';
import { SEALS_SPRITE_IMAGE } from '#/ui/pictures/calendar';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { CalendarSealPackListItem } from './CalendarSealPackListItem';
import { isSameSeal, type Seal, SealThemeType } from './sealThemes';

/**
 * Just one item can be selected, but isFocused is the same for all: it tells the others that a
 * choice has been made.
 */
export type SealPackItem = Seal & { sprite: SpriteRecord; isSelected: boolean; isFocused: boolean };

/** The two packs to choose from, with the chosen one marked. */
export const getSealPackItems = (chosen?: Seal | null): SealPackItem[] =>
  [SealThemeType.first, SealThemeType.second].flatMap((themeType) =>
    SEALS_SPRITE_IMAGE[themeType].map((sprite, sealType) => ({
      sprite,
      themeType,
      sealType,
      isSelected: isSameSeal(chosen, { themeType, sealType }),
      isFocused: Boolean(chosen),
    })),
  );

type Props = { data: SealPackItem[]; renderItem: ListRenderItem<SealPackItem> };

const COLUMNS = 4;
/**
 * Must equal the width of an item's place, since the side padding is worked out from it: a screen
 * 400 wide leaves 400 - 4 × 80 = 80, so 40 on each side.
 */
const ITEM_SIZE = 80;

export function CalendarSealPackList({ data, renderItem }: Props) {
  const { width } = useDimensions();
  return (
    <LongList
      data={data}
      renderItem={renderItem}
      keyExtractor={({ themeType, sealType }) => `${themeType}-${sealType}`}
      numColumns={COLUMNS}
      contentContainerStyle={{ paddingHorizontal: (width - COLUMNS * ITEM_SIZE) / 2 }}
    />
  );
}

CalendarSealPackList.Item = CalendarSealPackListItem;
