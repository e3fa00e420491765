import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';
import { CoupleConnectionInfoPage } from './info/CoupleConnectionInfoPage';
import { CoupleInfoPage } from './info/CoupleInfoPage';
import { CoupleProfilePage } from './profile/CoupleProfilePage';

/** In the couple tab, whose chunk brings them. */
export const couplePages: Pages = {
  [ScreenName.COUPLE_PROFILE_PAGE]: { page: CoupleProfilePage },
  [ScreenName.COUPLE_CONNECTION_INFO_PAGE]: { page: CoupleConnectionInfoPage },
  [ScreenName.COUPLE_INFO_PAGE]: { page: CoupleInfoPage },
};
