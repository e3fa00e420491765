import type { Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.WEB_PAGE]: { uri: string };
    }
  }
}

export const pages: Pages = { [ScreenName.WEB_PAGE]: { title: 'common.link' } };
