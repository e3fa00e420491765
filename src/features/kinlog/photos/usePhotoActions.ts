/*
 * Opens the menu of a photo that is shown large and carries out the choice. Each action gets only
 * the id: download and replace look the entry up through `fetchPhoto`, while delete sends the id
 * straight to the mutation. Replacing ends by pushing the loading page, which uploads and writes
 * the new picture. Deleting reports back through `onDeleted`, so that the page can drop the photo
 * from its list.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { KinlogDeleteKinlogPhotoMutation } from '#/__generated__/KinlogDeleteKinlogPhotoMutation.graphql';
import type { KinlogQuery } from '#/__generated__/KinlogQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { trackExperiment } from '#/app/analytics/track';
import { explainFailure, tellGone } from '#/app/errors/explainFailure';
import { NoAnswerError } from '#/app/errors/failures';
import { useMutation } from '#/app/graphql/useMutation';
import { ScreenName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { dayOf } from '#/features/kinlog/kinlogTimelineListItemUtils';
import type { PhotoAnalytics } from '#/features/kinlog/pages';
import { useEntryFailure } from '#/features/kinlog/useEntryFailure';
import { kinlogDeleteKinlogPhotoMutation, kinlogQuery } from '#/operations/kinlog/Kinlog';
import { kinlogDeleteKinlogPhotoUpdater } from '#/operations/kinlog/kinlogUpdaters';
import { showActionSheet } from '#/platform/actionSheet';
import { imageDownloadService } from './imageDownloadService';
import { photoLibraryService } from './photoLibraryService';

type Options = { analyticsData: PhotoAnalytics; onDeleted: (id: string) => void };

/** What can be done with a photo that is shown large. */
export const usePhotoActions = ({ analyticsData, onDeleted }: Options) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const environment = useRelayEnvironment();
  const [remove, isDeleting] = useMutation<KinlogDeleteKinlogPhotoMutation>(
    kinlogDeleteKinlogPhotoMutation,
  );
  const entryFailure = useEntryFailure();

  // Gives the entry's fields with the photo's url, or undefined if the request failed, the entry
  // is gone or it isn't a photo. Callers simply stop then.
  const fetchPhoto = async (id: string) => {
    // With this policy Relay answers from its store if the data is there, and the viewer has
    // loaded the same query with the same id.
    const answer = await fetchQuery<KinlogQuery>(
      environment,
      kinlogQuery,
      { input: { id } },
      { fetchPolicy: 'store-or-network' },
    )
      .toPromise()
      .catch(explainFailure());
    // A failed request has been explained by the `catch` above. Only an answer that came without
    // an entry means that the photo is gone.
    if (answer && !answer.kinlog) tellGone();
    // The empty object lets the fields be taken apart even when there is no entry.
    const { subset, ...entry } = answer?.kinlog ?? {};
    return subset?.__typename === 'KinlogPhotoNode' ? { ...entry, url: subset.url } : undefined;
  };

  const download = async (id: string) => {
    const photo = await fetchPhoto(id);
    if (!photo) return;
    imageDownloadService.checkImageDownloadPermission();
    try {
      await imageDownloadService.downloadImage({ imageRemoteURL: photo.url });
      trackExperiment(EventKey.KINLOG_PHOTO_DOWNLOAD_SUCCESS);
    } catch (cause) {
      // Whatever goes wrong while saving is told as a missing answer, with the real error kept as
      // its cause.
      explainFailure()(new NoAnswerError('The photo could not be saved', { cause }));
    }
  };

  // Picks first, so that turning back costs no request. The entry is looked up afterwards, only
  // for its day.
  const replace = async (id: string) => {
    const picked = await photoLibraryService.launchImageLibrary();
    if (!picked) return;
    // Counts photos that were picked, not presses on the menu item.
    trackExperiment(EventKey.KINLOG_PHOTO_EDIT_CLICK);
    const photo = await fetchPhoto(id);
    // Undefined if the entry couldn't be had or has no day. The picked photo is then dropped and
    // no page opens.
    const eventDate = photo?.plainDateString && dayOf({ plainDateString: photo.plainDateString });
    if (!eventDate) return;
    navigation.dispatch(
      push(ScreenName.KINLOG_INPUT_PHOTO_LOADING_PAGE, {
        uploadImageURI: picked.uri,
        uploadImageMimeType: picked.mimeType ?? 'image/jpeg',
        eventDate,
        analyticsData,
        mode: 'update',
        updateKinlogPhotoId: id,
      }),
    );
  };

  const deletePhoto = (id: string) => {
    // Serves success and is also handed to `entryFailure`, so that both can end in the same way.
    // The page is told before the event is tracked.
    const end = () => {
      onDeleted(id);
      trackExperiment(EventKey.KINLOG_PHOTO_DELETE_SUCCESS);
    };
    remove({
      variables: { input: { kinlogId: id } },
      updater: kinlogDeleteKinlogPhotoUpdater,
      onCompleted: end,
      onError: entryFailure(id, end),
    });
  };

  // The place of an option picks its handler: 0 downloads, 1 replaces, 2 deletes. Cancel is 3,
  // which has no handler, so the optional call does nothing. A new option must go into both arrays
  // at the same place, and the two button indexes must move with it.
  const showMenu = (id: string) =>
    showActionSheet(
      {
        options: [
          t('kinlog.downloadImages'),
          t('common.edit'),
          t('common.delete'),
          t('common.cancel'),
        ],
        destructiveButtonIndex: 2,
        cancelButtonIndex: 3,
      },
      (index) => [download, replace, deletePhoto][index]?.(id),
    );
  return { showMenu, isDeleting };
};
