import { FROM_THE_SIDE, type Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PET_SPACE_CUSTOM_PAGE]: { previousScreen: string } | undefined;
      [ScreenName.OBJET_SHOP_PAGE]: object | undefined;
      [ScreenName.OBJET_PREVIEW_PAGE]: object | undefined;
      [ScreenName.OBJET_PURCHASE_PAGE]: object | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.PET_SPACE_CUSTOM_PAGE]: {
    title: 'objet.stylePetSpaceButtonTitle',
    options: FROM_THE_SIDE,
  },
  [ScreenName.OBJET_SHOP_PAGE]: { title: 'objet.stylePetSpaceButtonTitle', options: FROM_THE_SIDE },
  [ScreenName.OBJET_PREVIEW_PAGE]: {
    title: 'objet.stylePetSpaceButtonTitle',
    options: { gestureEnabled: true },
  },
  [ScreenName.OBJET_PURCHASE_PAGE]: { title: 'objet.stylePetSpaceButtonTitle' },
};
