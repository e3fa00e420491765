import { useTranslation } from 'react-i18next';
import type { KinlogInputItem, ParentComponent } from '#/features/kinlog/kinlogTimelineListItem';
import { useAddPhoto } from '#/features/kinlog/photos/useAddPhoto';
import { PhotoRow } from './PhotoRow';

type Props = {
  item: KinlogInputItem;
  parentComponent: ParentComponent;
  onPressItem: (item: KinlogInputItem) => void;
};

/** Invites to show today in a photo. */
export function PhotoInputItem({ item, parentComponent, onPressItem }: Props) {
  const { t } = useTranslation();
  const { addPhoto, permissionModal } = useAddPhoto();
  const text = t('kinlog.kinlogPhotoPlaceholderNobodyOnlyOpponent');
  return (
    <>
      <PhotoRow
        text={text}
        onPress={() => onPressItem({ ...item, parentComponent })}
        onPressPrint={() =>
          addPhoto(new Date(), { placeholderText: text, status: 'OnlyMe', parentComponent })
        }
      />
      {permissionModal}
    </>
  );
}
