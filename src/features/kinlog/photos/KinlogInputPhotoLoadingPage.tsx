/*
 * Uploads the photo from the params once on mount, then writes the entry with the `objectId` and
 * `path` that come back, by the create or the update mutation as `mode` says. Success, failure and
 * being overtaken by a later pick all set `isOver`, and an effect goes back once the page is also
 * focused. Errors of the upload and of the mutation meet in `onError`. No cleanup cancels the
 * upload when the page unmounts.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { KinlogCreateKinlogPhotoMutation } from '#/__generated__/KinlogCreateKinlogPhotoMutation.graphql';
import type { KinlogUpdateKinlogPhotoMutation } from '#/__generated__/KinlogUpdateKinlogPhotoMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track, trackExperiment } from '#/app/analytics/track';
import { useMutation } from '#/app/graphql/useMutation';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { useWritingFailure } from '#/features/calendar/useWritingFailure';
import { useEntryFailure } from '#/features/kinlog/useEntryFailure';
import {
  kinlogCreateKinlogPhotoMutation,
  kinlogUpdateKinlogPhotoMutation,
} from '#/operations/kinlog/Kinlog';
import { kinlogCreateKinlogPhotoUpdater } from '#/operations/kinlog/kinlogUpdaters';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { beginUpload } from './beginUpload';
import { uploadPhoto } from './uploadPhoto';

/** Until then, a way out would only draw the eye. */
const IS_SLOW_AFTER_MS = 3_000;

/** Takes a picked photo into the Kinlog, and leaves by itself. Whoever leaves sooner doesn't stop it. */
export function KinlogInputPhotoLoadingPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // `mode` and `updateKinlogPhotoId` stay together in `entry`, so that a test of `entry.mode`
  // tells the compiler whether the id is there.
  const { uploadImageURI, uploadImageMimeType, eventDate, analyticsData, ...entry } = usePageParams(
    ScreenName.KINLOG_INPUT_PHOTO_LOADING_PAGE,
  );
  const [create] = useMutation<KinlogCreateKinlogPhotoMutation>(kinlogCreateKinlogPhotoMutation);
  const [update] = useMutation<KinlogUpdateKinlogPhotoMutation>(kinlogUpdateKinlogPhotoMutation);
  // Says that nothing is left to wait for, not that the photo was written: a failure sets it too.
  const [isOver, setIsOver] = useState(false);
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    // After 3 seconds the header gets its leave button. The timer is cleared on unmount, so a
    // quick upload never shows it.
    const timer = setTimeout(() => setIsSlow(true), IS_SLOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // Whoever has left early finds other pages on top, which are none of this one's business.
  useEffect(() => {
    // With another page on top `isFocused` is false, and going back would close that page instead.
    // The effect runs again when focus returns, and leaves then. `canGoBack` covers the case that
    // no page lies below.
    if (isOver && isFocused && navigation.canGoBack()) navigation.goBack();
  }, [isOver, isFocused, navigation]);

  const onCompleted = () => {
    setIsOver(true);
    // `toISOString` writes the moment in UTC: midnight at UTC+9 is reported as 15:00 of the day
    // before. A new entry gets its day from `plainDateString` instead.
    track(EventKey.KINLOG_PHOTO_UPLOAD_SUCCESS, {
      date: eventDate.toISOString(),
      placeholder: analyticsData.placeholderText,
      status: analyticsData.status,
    });
  };
  const writingFailure = useWritingFailure();
  const entryFailure = useEntryFailure();
  const onError = (error: Error) => {
    setIsOver(true);
    // A replacement concerns an entry that exists, so its failure is handled with that entry's id.
    // A new photo has no id yet.
    const explain =
      entry.mode === 'update' ? entryFailure(entry.updateKinlogPhotoId) : writingFailure;
    explain(error);
  };

  // As an effect event it reads the current params and callbacks without being a dependency. As a
  // dependency it could start the same upload again on a later render.
  const upload = useEffectEvent(async () => {
    const { parentComponent } = analyticsData;
    if (parentComponent)
      trackExperiment(EventKey.KINLOG_PHOTO_INPUT_PAGEVIEW, { previous_screen: parentComponent });
    const plainDateString = dateTimeUtils.formatDateToPlainDateString(eventDate);
    // Must come before the first `await`, since its number stands for the order of picking. New
    // photos compete by day, replacements by entry. Say picks 1 and 2 are for the same day: if 2
    // arrives first, 1 is told false, as 2 > 1. If 1 arrives first, both are written, in order.
    const isLatest = beginUpload(
      entry.mode === 'update' ? entry.updateKinlogPhotoId : plainDateString,
    );
    const picture = await uploadPhoto({ uri: uploadImageURI, mimeType: uploadImageMimeType });
    // Asked once, and only after the upload, because asking also records the arrival. An overtaken
    // photo has been uploaded, but no entry is written for it and no success is tracked.
    if (!isLatest()) return setIsOver(true);
    if (entry.mode === 'update')
      update({
        variables: { input: { ...picture, kinlogId: entry.updateKinlogPhotoId } },
        onCompleted,
        onError,
      });
    else
      create({
        variables: { input: { ...picture, plainDateString } },
        updater: kinlogCreateKinlogPhotoUpdater,
        onCompleted,
        onError,
      });
  });
  const fail = useEffectEvent(onError);
  // The empty list makes it one upload for each mount. The `catch` takes what is thrown up to the
  // call of the mutation, whose own failures come through its `onError`.
  useEffect(() => {
    upload().catch((error) => fail(error));
  }, []);

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.KINLOG}
        rightIcon={isSlow ? ICONS.LEAVE : undefined}
        onPressRight={() => navigation.goBack()}
      />
      <View style={styles.middle}>
        <LoopingSprite sprite={SPRITE_IMAGES.KINLOG_PHOTO_LOADING} width={200} />
        <Typography variant="title1Bold" style={styles.title}>
          {t('kinlog.loadingUploadPhotoTitle')}
        </Typography>
        <Typography variant="body1Regular" style={styles.body}>
          {t('kinlog.loadingUploadPhotoBody')}
        </Typography>
      </View>
    </BackgroundImageView>
  );
}

const styles = {
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 76 },
  body: { marginTop: 18 },
} as const;
