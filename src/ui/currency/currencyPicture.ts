import { IMAGES } from '#/ui/pictures/images';

/** "ruby" means rubies, everything else pebbles. */
export const currencyPicture = (currencyUsed?: string) =>
  currencyUsed === 'ruby' ? IMAGES.RUBY : IMAGES.PEBBLE;
