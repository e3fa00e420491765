/*
 * Registers the pet skin screens with their parameters, their page components and the screens they
 * are opened from. Each page is imported inside a function, so its module is not evaluated until
 * that function is called.
 */
import { branch } from '#/app/routes/branch';
import { FROM_THE_SIDE, type Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

/**
 * Merges into React Navigation's global parameter list, so navigation calls are type-checked
 * against these entries. The imports above make this a module, which declare global requires.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** A wardrobe's global id. */
      [ScreenName.PET_SKIN_SHOP_PAGE]: { bundleId: string; prevPage?: string };
      [ScreenName.PET_SKIN_GACHA_PAGE]: { bundleId: string };
      /**
       * The undefined in the union lets this screen be opened without parameters.
       */
      [ScreenName.PET_SKIN_CUSTOM_PAGE]: { prevPage: string } | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.PET_SKIN_SHOP_PAGE]: {
    page: branch(async () => (await import('./wardrobe/PetSkinShopPage')).PetSkinShopPage),
    openedFrom: [ScreenName.SHOP_PAGE],
    options: FROM_THE_SIDE,
  },
  [ScreenName.PET_SKIN_GACHA_PAGE]: {
    page: branch(async () => (await import('./draw/PetSkinGachaPage')).PetSkinGachaPage),
    openedFrom: [ScreenName.PET_SKIN_SHOP_PAGE],
  },
  [ScreenName.PET_SKIN_CUSTOM_PAGE]: {
    page: branch(async () => (await import('./fittingRoom/PetSkinCustomPage')).PetSkinCustomPage),
    openedFrom: [ScreenName.HOME_PAGE, ScreenName.PET_SKIN_SHOP_PAGE],
    options: FROM_THE_SIDE,
  },
};
