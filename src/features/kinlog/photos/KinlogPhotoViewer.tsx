import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KinlogQuery } from '#/__generated__/KinlogQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { isPhotoFaded } from '#/features/calendar/isPhotoFaded';
import { Photo } from '#/features/calendar/Photo';
import { dayOf } from '#/features/kinlog/kinlogTimelineListItemUtils';
import { getNickname } from '#/operations/couple/partners';
import { kinlogQuery } from '#/operations/kinlog/Kinlog';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { PinchZoomView } from './PinchZoomView';

const PHOTO_HEIGHT = 375;

/** One photo, as wide as the screen. */
export function KinlogPhotoViewer({ photoKinlogId }: { photoKinlogId: string }) {
  const { width } = useDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { kinlog } = useLazyLoadQuery<KinlogQuery>(kinlogQuery, { input: { id: photoKinlogId } });
  if (kinlog?.subset.__typename !== 'KinlogPhotoNode') return null;
  const day = dayOf(kinlog);
  return (
    <View style={[styles.page, { marginBottom: top + bottom }]}>
      <PinchZoomView width={width} height={PHOTO_HEIGHT}>
        <Photo
          url={kinlog.subset.url}
          label={getNickname(kinlog.writer)}
          isGrayscaled={day && isPhotoFaded(day)}
          style={styles.photo}
        />
      </PinchZoomView>
    </View>
  );
}

const styles = {
  // What has been enlarged stays off the next photo.
  page: { flex: 1, overflow: 'hidden' },
  photo: { flex: 1 },
} as const;
