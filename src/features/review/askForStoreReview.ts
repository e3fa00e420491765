import { Platform } from 'react-native';
import { STORE_LINK } from '#/app/config/constants';
import { openLink } from '#/platform/links';
import { storeReview } from '#/platform/storeReview';

const openStore = () =>
  openLink(Platform.OS === 'android' ? STORE_LINK.ANDROID : STORE_LINK.IOS).catch(() => {});

/** Shows the phone's own review prompt. Where there is none or it fails, the store's page opens. */
export const askForStoreReview = async () => {
  if (storeReview.isAvailable) await storeReview.request().catch(openStore);
  else openStore();
};
