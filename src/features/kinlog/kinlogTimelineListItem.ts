/** The list that a row stands in. */
export type ParentComponent = 'TimelinePage' | 'DayBottomSheet';

type Row = {
  id: string;
  /** Midnight of its day; of a placeholder, the moment it was made. */
  eventDate: Date;
  createdAt: Date;
};

export type KinlogPhoto = {
  url: string;
  isMine: boolean;
  /** The photo's entry. */
  kinlogNodeId: string;
};

/** All photos of one day, in the order in which they show. */
export type KinlogPhotoItem = Row & {
  type: 'KINLOG_PHOTO';
  photos: KinlogPhoto[];
  isRepresented: boolean;
  parentComponent: ParentComponent | null;
};

/** Invites to fill today. */
export type KinlogInputItem = Row & {
  type: 'KINLOG_PHOTO_INPUT' | 'KINLOG_DIARY_INPUT';
  coupleCode: string;
  nickname: string;
  parentComponent: ParentComponent | null;
};

/** What has been written, or a day that comes by itself. */
export type KinlogEntryItem = Row & {
  type: 'KINLOG_DIARY' | 'KINLOG_ANNIVERSARY';
  seal: { sealThemeType: number; sealType: number };
  shouldPlaySeal?: boolean;
  isWithUs: boolean;
  /** Null once the writer has left. */
  writerNickname: string | null;
  description: string;
  /** Pinned: its seal stands for the day. */
  isRepresented: boolean;
};

export type KinlogTimelineListItem = KinlogPhotoItem | KinlogInputItem | KinlogEntryItem;

/** A row as the lists draw it. */
export type KinlogListRow = KinlogTimelineListItem & {
  /** Whether its day begins with it. */
  shouldShowHeader: boolean;
};
