import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '#/locales/i18n';
import { DRAW_DIARY_PRICE, MEMO_PRICE, PET_NAME_PRICE, PET_RENAME_PRICE } from '#/rules';
import { IMAGES } from '#/ui/pictures/images';

export type ShopItemType = 'MEMO' | 'DIARY' | 'PET_NAME';

export type ShopItem = {
  type: ShopItemType;
  /** In pebbles. */
  price: number;
  title: TextKey;
  description: TextKey;
  source: ImageSourcePropType;
};

const memo: ShopItem = {
  type: 'MEMO',
  price: MEMO_PRICE,
  title: 'sp1101.memoItem',
  description: 'sp1101.memoDescription',
  source: IMAGES.MEMO,
};
const diary: ShopItem = {
  type: 'DIARY',
  price: DRAW_DIARY_PRICE,
  title: 'sp1101.diaryItem',
  description: 'sp0307.diaryItemDescription',
  source: IMAGES.DIARY,
};
const firstName: ShopItem = {
  type: 'PET_NAME',
  price: PET_NAME_PRICE,
  title: 'sp1101.nameItem',
  description: 'sp0307.nameDescription',
  source: IMAGES.CHANGE_PET_NAME,
};
const newName: ShopItem = {
  type: 'PET_NAME',
  price: PET_RENAME_PRICE,
  title: 'sp1101.renameItem',
  description: 'sp0307.renameNameDescription',
  source: IMAGES.CHANGE_PET_NAME,
};

/** What the items tab sells, by whether the pet has a name. */
export const shopItems = (isPetNamed: boolean) => [memo, diary, isPetNamed ? newName : firstName];
