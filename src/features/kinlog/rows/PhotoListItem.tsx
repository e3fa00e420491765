import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useToday } from '#/app/hooks/useToday';
import { ScreenName } from '#/app/routes/routeNames';
import { isPhotoFaded } from '#/features/calendar/isPhotoFaded';
import type {
  KinlogPhoto,
  KinlogPhotoItem,
  ParentComponent,
} from '#/features/kinlog/kinlogTimelineListItem';
import { useAddPhoto } from '#/features/kinlog/photos/useAddPhoto';
import { PhotoRow } from './PhotoRow';

type Props = {
  item: KinlogPhotoItem;
  parentComponent: ParentComponent;
  onPressItem: (item: KinlogPhotoItem) => void;
};

/** A day in photos. */
export function PhotoListItem({ item, parentComponent, onPressItem }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { addPhoto, permissionModal } = useAddPhoto();
  const today = useToday();
  const photos = item.photos.slice(0, 2);
  const text = t(
    photos.length === 2
      ? 'kinlog.kinlogPhotoPlaceholderBoth'
      : 'kinlog.kinlogPhotoPlaceholderOnlyMe',
  );

  const onPressPrint = (photo?: KinlogPhoto) => {
    const analyticsData = { placeholderText: text, status: 'Both', parentComponent } as const;
    if (photo || item.photos.some(({ isMine }) => isMine))
      navigation.navigate(ScreenName.KINLOG_PHOTO_VIEWER_PAGE, {
        photoKinlogIds: photos.map(({ kinlogNodeId }) => kinlogNodeId),
        analyticsData,
      });
    else addPhoto(item.eventDate, analyticsData);
  };
  return (
    <>
      <PhotoRow
        photos={photos}
        isGrayscaled={isPhotoFaded(item.eventDate, today)}
        text={text}
        onPress={() => onPressItem({ ...item, parentComponent })}
        onPressPrint={onPressPrint}
      />
      {permissionModal}
    </>
  );
}
