import { FROM_THE_SIDE, type Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PET_SKIN_SHOP_PAGE]: object | undefined;
      [ScreenName.PET_SKIN_GACHA_PAGE]: object | undefined;
      [ScreenName.PET_SKIN_CUSTOM_PAGE]: { prevPage: string } | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.PET_SKIN_SHOP_PAGE]: { title: 'home.outfits', options: FROM_THE_SIDE },
  [ScreenName.PET_SKIN_GACHA_PAGE]: { title: 'home.outfits' },
  [ScreenName.PET_SKIN_CUSTOM_PAGE]: { title: 'home.outfits', options: FROM_THE_SIDE },
};
