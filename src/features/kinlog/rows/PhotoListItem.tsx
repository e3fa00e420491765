import { useTranslation } from 'react-i18next';
import { isPhotoFaded } from '#/features/calendar/isPhotoFaded';
import type { KinlogPhotoItem, ParentComponent } from '#/features/kinlog/kinlogTimelineListItem';
import { KinlogTimelineListItemLayout } from './KinlogTimelineListItemLayout';
import { PhotoPair } from './PhotoPair';

type Props = {
  item: KinlogPhotoItem;
  parentComponent: ParentComponent;
  onPressItem: (item: KinlogPhotoItem) => void;
};

/** A day in photos. */
export function PhotoListItem({ item, parentComponent, onPressItem }: Props) {
  const { t } = useTranslation();
  const isComplete = item.photos.length > 1;
  return (
    <KinlogTimelineListItemLayout onPress={() => onPressItem({ ...item, parentComponent })}>
      <PhotoPair
        photos={item.photos}
        isGrayscaled={isPhotoFaded(item.eventDate)}
        text={t(
          isComplete ? 'kinlog.kinlogPhotoPlaceholderBoth' : 'kinlog.kinlogPhotoPlaceholderOnlyMe',
        )}
      />
    </KinlogTimelineListItemLayout>
  );
}
