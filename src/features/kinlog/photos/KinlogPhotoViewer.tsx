/*
 * Loads one entry by its id and shows its photo in a frame that two fingers can enlarge, or a
 * message when there is no such entry. The viewer page draws one of these for each card and puts a
 * suspense boundary around it, so that a photo that is still loading doesn't hold up the header or
 * the other cards.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KinlogQuery } from '#/__generated__/KinlogQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { useToday } from '#/app/hooks/useToday';
import { isPhotoFaded } from '#/features/calendar/isPhotoFaded';
import { Photo } from '#/features/calendar/Photo';
import { dayOf } from '#/features/kinlog/kinlogTimelineListItemUtils';
import { getNickname } from '#/operations/couple/partners';
import { kinlogQuery } from '#/operations/kinlog/Kinlog';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { Typography } from '#/ui/text/Typography';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Picture } from '#/ui/views/Picture';
import { PinchZoomView } from './PinchZoomView';

/**
 * Shared by the photo and the message that replaces it, so both take the same room in the pager.
 */
const PHOTO_HEIGHT = 375;

/** One photo, as wide as the screen. */
export function KinlogPhotoViewer({ photoKinlogId }: { photoKinlogId: string }) {
  const { width } = useDimensions();
  // Both insets become a margin below, which raises the middle of the page by half their sum:
  // insets of 47 and 34 give a margin of 81, and the photo stands 40.5 higher.
  const { top, bottom } = useSafeAreaInsets();
  const today = useToday();
  const { kinlog } = useLazyLoadQuery<KinlogQuery>(kinlogQuery, { input: { id: photoKinlogId } });
  // Stays undefined without an entry. The photo is then not drawn, so no day has to be made up for
  // the fading.
  const day = kinlog ? dayOf(kinlog) : undefined;
  // There are three outcomes: a photo entry gives the photo, no entry gives the message, and an
  // entry of another kind leaves the page blank.
  return (
    <View style={[styles.page, { marginBottom: top + bottom }]}>
      {kinlog?.subset.__typename === 'KinlogPhotoNode' && (
        <PinchZoomView width={width} height={PHOTO_HEIGHT}>
          <Photo
            url={kinlog.subset.url}
            label={getNickname(kinlog.writer)}
            isGrayscaled={day && isPhotoFaded(day, today)}
            style={styles.photo}
          />
        </PinchZoomView>
      )}
      {!kinlog && <GonePhoto />}
    </View>
  );
}

/** The partner has deleted it meanwhile. */
function GonePhoto() {
  const { t } = useTranslation();
  return (
    <View style={styles.gone}>
      <BackgroundImageView edges={[]}>
        <View style={styles.words}>
          <Picture source={CALENDAR_IMAGES.EMPTY_SCHEDULE} style={styles.picture} />
          <Typography variant="body1Regular">{t('trouble.gone')}</Typography>
        </View>
      </BackgroundImageView>
    </View>
  );
}

const styles = {
  // What has been enlarged stays off the next photo.
  page: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  photo: { flex: 1 },
  gone: { height: PHOTO_HEIGHT },
  words: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  picture: { width: 170, height: 113 },
} as const;
