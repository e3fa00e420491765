/*
 * Leads from a button to the loading page: it checks the permission, opens the picker and pushes
 * the page with the photo in its params. The upload itself happens there. Without permission the
 * popup appears and nothing is pushed.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScreenName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import type { PhotoAnalytics } from '#/features/kinlog/pages';
import { photoLibrary } from '#/platform/photoLibrary';
import { KinlogPhotoPermissionModal } from './KinlogPhotoPermissionModal';
import { photoLibraryService } from './photoLibraryService';

/** `addPhoto` lets the user pick a photo for a day. `permissionModal` is to be drawn beside the button. */
export const useAddPhoto = () => {
  const navigation = useNavigation();
  // A ref, because a second press may come before the next render, when a state would still say
  // false.
  const isPicking = useRef(false);
  const [isAccessMissing, setIsAccessMissing] = useState(false);

  // Gives undefined both when access is missing and when the user turns back, so `addPhoto` has
  // one case to stop at.
  const pick = async () => {
    if (await photoLibraryService.checkPhotoLibraryPermission())
      return photoLibraryService.launchImageLibrary();
    setIsAccessMissing(true);
  };

  const addPhoto = async (eventDate: Date, analyticsData: PhotoAnalytics) => {
    if (isPicking.current) return;
    isPicking.current = true;
    // `finally` frees the button after a failure too, while the error itself goes on to the
    // caller.
    const photo = await pick().finally(() => {
      isPicking.current = false;
    });
    if (!photo) return;
    // A photo that names no type is sent as image/jpeg, since the form has to be asked for with
    // some type.
    navigation.dispatch(
      push(ScreenName.KINLOG_INPUT_PHOTO_LOADING_PAGE, {
        uploadImageURI: photo.uri,
        uploadImageMimeType: photo.mimeType ?? 'image/jpeg',
        eventDate,
        analyticsData,
        mode: 'create',
      }),
    );
  };

  const close = () => setIsAccessMissing(false);
  const permissionModal = (
    <KinlogPhotoPermissionModal
      isVisible={isAccessMissing}
      onPressLeft={close}
      onPressRight={() => {
        // Closed first, so that the popup isn't still there when the user comes back from the
        // settings.
        close();
        photoLibrary.openSettings();
      }}
    />
  );
  return { addPhoto, permissionModal };
};
