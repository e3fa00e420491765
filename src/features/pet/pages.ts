/*
 * Lists the pet screens with their pages and the screen each is opened from. The pages sit behind
 * dynamic imports inside functions, so importing this table loads neither.
 */
import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

/**
 * Merges into the global param list, so the params are type-checked where it is used.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PET_EVOLVE_PAGE]: undefined;
      /** With a name, the pet gets another one. */
      [ScreenName.PET_REGISTRATION_PAGE]: { petName?: string } | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.PET_EVOLVE_PAGE]: {
    page: branch(async () => (await import('./PetEvolvePage')).PetEvolvePage),
    openedFrom: [ScreenName.HOME_PAGE],
  },
  [ScreenName.PET_REGISTRATION_PAGE]: {
    page: branch(async () => (await import('./PetRegistrationPage')).PetRegistrationPage),
    openedFrom: [ScreenName.SHOP_PAGE],
  },
};
