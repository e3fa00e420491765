/*
 * Joins the shared pictures with those for buying, and keeps the animated sheets in a table of
 * their own. The shared entries are spread first, so a key repeated below them would replace the
 * shared picture, but only for code that imports `IMAGES` from here. Other modules beside this one
 * export the same name, so the import path decides which keys are there.
 */
import backgroundBanner from '#/assets/images/backgroundBanner.png';
import backgroundItemButtonBox from '#/assets/images/backgroundItemButtonBox.png';
import labelFree from '#/assets/images/labelFree.png';
import labelUniqueMono from '#/assets/images/labelUniqueMono.png';
import objetFullProgressBar from '#/assets/images/objetFullProgressBar.png';
import objetOwnedMark from '#/assets/images/objetOwnedMark.png';
import objetTutorial from '#/assets/images/objetTutorial.png';
import pebbleExchangePackLarge from '#/assets/images/pebbleExchangePackLarge.png';
import pebbleExchangePackMedium from '#/assets/images/pebbleExchangePackMedium.png';
import pebbleExchangePackSmall from '#/assets/images/pebbleExchangePackSmall.png';
import rubyPackLarge from '#/assets/images/rubyPackLarge.png';
import rubyPackMedium from '#/assets/images/rubyPackMedium.png';
import rubyPackSmall from '#/assets/images/rubyPackSmall.png';
import objetBuyLarge from '#/assets/images/sprites/objetBuyLarge.png';
import objetBuySmall from '#/assets/images/sprites/objetBuySmall.png';
import specialObjetEffect from '#/assets/images/sprites/specialObjetEffect.png';
import { IMAGES as SHARED } from './images';
import { sheet, upTo } from './sheet';

/** What can be bought, in the shop and in the room. */
export const IMAGES = {
  ...SHARED,
  /** 255 × 50 */
  BACKGROUND_BANNER: backgroundBanner,
  /** 120 × 120 */
  BACKGROUND_ITEM_BUTTON_BOX: backgroundItemButtonBox,
  /** 32 × 32 */
  LABEL_FREE: labelFree,
  /** 71 × 30 */
  LABEL_UNIQUE_MONO: labelUniqueMono,
  /** 90 × 90 */
  RUBY_PACK_SMALL: rubyPackSmall,
  /** 90 × 90 */
  RUBY_PACK_MEDIUM: rubyPackMedium,
  /** 90 × 90 */
  RUBY_PACK_LARGE: rubyPackLarge,
  /** 90 × 90 */
  PEBBLE_EXCHANGE_PACK_SMALL: pebbleExchangePackSmall,
  /** 90 × 90 */
  PEBBLE_EXCHANGE_PACK_MEDIUM: pebbleExchangePackMedium,
  /** 90 × 90 */
  PEBBLE_EXCHANGE_PACK_LARGE: pebbleExchangePackLarge,
  /** 50 × 50 */
  OBJET_OWNED_MARK: objetOwnedMark,
  /** 30 × 30 */
  OBJET_FULL_PROGRESS_BAR: objetFullProgressBar,
  /** 340 × 190 */
  OBJET_TUTORIAL: objetTutorial,
};

/**
 * `upTo(4)` gives the frames 0, 1, 2, 3, one for each of the 4 columns, so both numbers have to
 * change together when a sheet gets more or fewer frames. The rate sets how long one pass lasts: 4
 * frames take 1 second at 4 fps, about 0.44 seconds at 9 and 2 seconds at 2.
 */
export const PET_SPACE_SPRITES = {
  /** Around a gift that can be had now. */
  specialObjetEffect: sheet(specialObjetEffect, 4, 4, { basic: upTo(4) }),
  /** On its way, 375 × 300. */
  objetBuySmall: sheet(objetBuySmall, 4, 9, { basic: upTo(4) }),
  objetBuyLarge: sheet(objetBuyLarge, 4, 2, { basic: upTo(4) }),
};
