import type { ObjetItemFragment$key } from '../../__generated__/ObjetItemFragment.graphql';
import { FROM_THE_SIDE, type Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PET_SPACE_CUSTOM_PAGE]: { previousScreen: string } | undefined;
      /** A theme's global id. */
      [ScreenName.OBJET_SHOP_PAGE]: { id: string; prevPage?: string };
      [ScreenName.OBJET_PREVIEW_PAGE]: { objetThemeId: string };
      [ScreenName.OBJET_PURCHASE_PAGE]: {
        objetItemFragmentKey: ObjetItemFragment$key;
        previousScreen: string;
      };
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
