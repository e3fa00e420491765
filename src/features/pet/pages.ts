import { branch } from '../../app/routes/branch';
import type { Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PET_EVOLVE_PAGE]: undefined;
      [ScreenName.PET_REGISTRATION_PAGE]: object | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.PET_EVOLVE_PAGE]: {
    page: branch(async () => (await import('./PetEvolvePage')).PetEvolvePage),
    openedFrom: [ScreenName.HOME_PAGE],
  },
  [ScreenName.PET_REGISTRATION_PAGE]: { title: 'sp1101.nameItem' },
};
