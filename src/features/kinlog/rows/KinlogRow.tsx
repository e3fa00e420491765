import type {
  KinlogEntryItem,
  KinlogListRow,
  KinlogTimelineListItem,
  ParentComponent,
} from '#/features/kinlog/kinlogTimelineListItem';
import { CommonListItem } from './CommonListItem';
import { DiaryInputItem } from './DiaryInputItem';
import { KinlogListSectionHeader } from './KinlogListSectionHeader';
import { PhotoInputItem } from './PhotoInputItem';
import { PhotoListItem } from './PhotoListItem';

export type KinlogRowPresses = {
  parentComponent: ParentComponent;
  onPressItem: (item: KinlogTimelineListItem) => void;
  onLongPressItem: (item: KinlogEntryItem) => void;
};

/** One row of a list of days, below the day's header where it opens one. */
export function KinlogRow({ item, ...presses }: KinlogRowPresses & { item: KinlogListRow }) {
  return (
    <>
      {item.shouldShowHeader && <KinlogListSectionHeader date={item.eventDate} />}
      <Row item={item} {...presses} />
    </>
  );
}

function Row({
  item,
  parentComponent,
  onPressItem,
  onLongPressItem,
}: KinlogRowPresses & { item: KinlogListRow }) {
  switch (item.type) {
    case 'KINLOG_PHOTO':
      return <PhotoListItem {...{ item, parentComponent, onPressItem }} />;
    case 'KINLOG_PHOTO_INPUT':
      return <PhotoInputItem {...{ item, parentComponent, onPressItem }} />;
    case 'KINLOG_DIARY_INPUT':
      return <DiaryInputItem {...{ item, onPressItem }} />;
    default:
      return (
        <CommonListItem
          item={item}
          // It opens its day, unless that is open already.
          onPressItem={parentComponent === 'TimelinePage' ? onPressItem : undefined}
          onLongPressItem={onLongPressItem}
        />
      );
  }
}
