import { useTranslation } from 'react-i18next';
import type { KinlogInputItem, ParentComponent } from '#/features/kinlog/kinlogTimelineListItem';
import { KinlogTimelineListItemLayout } from './KinlogTimelineListItemLayout';
import { PhotoPair } from './PhotoPair';

type Props = {
  item: KinlogInputItem;
  parentComponent: ParentComponent;
  onPressItem: (item: KinlogInputItem) => void;
};

/** Invites to show today in a photo. */
export function PhotoInputItem({ item, parentComponent, onPressItem }: Props) {
  const { t } = useTranslation();
  return (
    <KinlogTimelineListItemLayout onPress={() => onPressItem({ ...item, parentComponent })}>
      <PhotoPair text={t('kinlog.kinlogPhotoPlaceholderNobodyOnlyOpponent')} />
    </KinlogTimelineListItemLayout>
  );
}
