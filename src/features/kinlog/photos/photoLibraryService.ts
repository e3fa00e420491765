import { outsideApp } from '#/app/lock/outsideApp';
import { type PhotoUse, photoLibrary } from '#/platform/photoLibrary';

/** Asks the user once. Whoever refuses, or allows some photos only, is asked no more. */
export const mayUsePhotos = async (use: PhotoUse) => {
  const known = await photoLibrary.getPermission(use);
  if (known !== 'denied') return known !== 'blocked';
  return (await photoLibrary.requestPermission(use)) === 'granted';
};

export const photoLibraryService = {
  checkPhotoLibraryPermission: () => mayUsePhotos('pick'),
  /** Gives nothing when the user turns back. */
  launchImageLibrary: () => outsideApp(photoLibrary.pick),
};
