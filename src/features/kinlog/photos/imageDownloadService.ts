/*
 * Asks for leave to save photos, and saves a remote picture as a .jpg named after the current
 * second.
 */
import { photoLibrary } from '#/platform/photoLibrary';
import { mayUsePhotos } from './photoLibraryService';

export const imageDownloadService = {
  checkImageDownloadPermission: () => mayUsePhotos('save'),
  downloadImage: ({ imageRemoteURL }: { imageRemoteURL: string }) =>
    photoLibrary.save(imageRemoteURL, `${Math.floor(Date.now() / 1000)}.jpg`),
};
