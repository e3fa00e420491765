/*
 * Turns loaded entries into the rows of a list. Photos are gathered into one row per day, diaries
 * and anniversaries get a row each, and the whole is sorted by day; then an invitation for today
 * is put in where needed, and each row learns whether its day begins with it. That last step
 * compares neighbours, so it has to see the final order. Diary and anniversary rows and the header
 * variants are remembered by their input object, which is why an unchanged entry gives the same
 * object again.
 */
import { isSameDay } from 'date-fns/isSameDay';
import type { KinlogsPaginationFragment$data } from '#/__generated__/KinlogsPaginationFragment.graphql';
import { SealThemeType } from '#/features/calendar/seals/sealThemes';
import { getNickname } from '#/operations/couple/partners';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import type {
  KinlogEntryItem,
  KinlogListRow,
  KinlogPhotoItem,
  KinlogTimelineListItem,
} from './kinlogTimelineListItem';

type Connection = KinlogsPaginationFragment$data['kinlogs'];
/** An entry as the lists load it. */
export type Kinlog = NonNullable<NonNullable<Connection>['edges'][number]['node']>;

/**
 * A null connection gives an empty list, and edges without a node are dropped.
 */
export const entriesOf = (kinlogs: Connection): Kinlog[] =>
  kinlogs?.edges.flatMap(({ node }) => node ?? []) ?? [];

/**
 * Gives nothing usable for a string that names no real day, such as 20300231, so callers check the
 * result first.
 */
export const dayOf = ({ plainDateString }: { plainDateString: string }) =>
  dateTimeUtils.convertToDateFromPlainDateString(plainDateString);

/**
 * What stays the same keeps its row: a list that grows draws only what is new. For whoever has travelled days begin at
 * other moments.
 */
const once = <Input extends object, Output>(make: (input: Input) => Output) => {
  // Held weakly: once an input is no longer referenced elsewhere, its output can go with it.
  const made = new WeakMap<Input, { output: Output; offset: number }>();
  return (input: Input) => {
    // The offset also changes with daylight saving time. Going from UTC+9 to UTC takes it from
    // -540 to 0, and the row is made again with the midnight of the new zone.
    const offset = new Date().getTimezoneOffset();
    const known = made.get(input);
    if (known?.offset === offset) return known.output;
    const output = make(input);
    made.set(input, { output, offset });
    return output;
  };
};

const ANNIVERSARY_SEALS: Record<string, number> = { OUR_START: 2, NUBBIT_MEETING: 3 };

/**
 * A row here rests on several entries, so it is made anew at each call, unlike those of
 * toEntryItem.
 */
const toPhotoItems = (entries: Kinlog[]): KinlogPhotoItem[] => {
  const days = new Map<string, { kinlog: Kinlog; url: string; sequence: number }[]>();
  for (const kinlog of entries) {
    if (kinlog.subset.__typename !== 'KinlogPhotoNode' || !dayOf(kinlog)) continue;
    const { url, sequence } = kinlog.subset;
    const photos = days.get(kinlog.plainDateString) ?? [];
    days.set(kinlog.plainDateString, [...photos, { kinlog, url, sequence }]);
  }
  return [...days.values()].flatMap((photos) => {
    // The highest sequence leads: of 3 and 1, the photo with 3 comes first and lends the row its
    // id and createdAt.
    photos.sort((one, other) => other.sequence - one.sequence);
    const first = photos[0]?.kinlog;
    const eventDate = first && dayOf(first);
    // Groups hold at least one photo, and their day was checked above; this narrows the types.
    if (!eventDate) return [];
    return {
      id: first.id,
      type: 'KINLOG_PHOTO',
      photos: photos.map(({ kinlog, url }) => ({
        url,
        isMine: kinlog.writer?.id === kinlog.couple.me.id,
        kinlogNodeId: kinlog.id,
      })),
      eventDate,
      createdAt: new Date(first.createdAt),
      isRepresented: false,
      parentComponent: null,
    };
  });
};

/**
 * Gives a list of one row or none, so that flatMap drops entries without a valid day and those of
 * other kinds, photos among them.
 */
const toEntryItem = once((kinlog: Kinlog): KinlogEntryItem[] => {
  const { id, isRepresented, subset } = kinlog;
  const eventDate = dayOf(kinlog);
  if (!eventDate) return [];
  // An anniversary takes createdAt from its subset, a diary from the entry itself.
  if (subset.__typename === 'KinlogAnniversaryNode')
    return [
      {
        id,
        type: 'KINLOG_ANNIVERSARY',
        seal: {
          sealThemeType: SealThemeType.third,
          sealType: ANNIVERSARY_SEALS[subset.anniversaryType] ?? 0,
        },
        isWithUs: true,
        writerNickname: null,
        description: subset.title,
        eventDate,
        createdAt: new Date(subset.createdAt),
        isRepresented,
      },
    ];
  if (subset.__typename === 'KinlogDiaryNode')
    return [
      {
        id,
        type: 'KINLOG_DIARY',
        seal: {
          sealThemeType: subset.seal.sealTheme.themeType,
          sealType: subset.seal.sealType,
        },
        isWithUs: subset.isWithUs,
        writerNickname: getNickname(kinlog.writer) || null,
        description: subset.title,
        eventDate,
        createdAt: new Date(kinlog.createdAt),
        isRepresented,
      },
    ];
  return [];
});

/**
 * Two memories, one per variant: a row may stop opening its day when another joins above it, and
 * each variant stays the same object.
 */
const opensDay = once((item: KinlogTimelineListItem) => ({ ...item, shouldShowHeader: true }));
const goesOn = once((item: KinlogTimelineListItem) => ({ ...item, shouldShowHeader: false }));

/** How entries become the rows of a list: these three, one after the other. */
export const kinlogTimelineListItemUtils = {
  /** Latest day first, within a day the photos first. */
  mapDayTimelinesKinlogsToKinlogTimelineListItem({
    kinlogs,
    isKinlogPhotoAvailable,
  }: {
    kinlogs: Connection;
    isKinlogPhotoAvailable: boolean;
  }): KinlogTimelineListItem[] {
    const entries = entriesOf(kinlogs);
    // The sort is stable and rows of one day share the same midnight, so photos stay ahead of
    // words and entries keep the order in which they were loaded.
    return [
      ...(isKinlogPhotoAvailable ? toPhotoItems(entries) : []),
      ...entries.flatMap(toEntryItem),
    ].sort((one, other) => other.eventDate.getTime() - one.eventDate.getTime());
  },

  /** Invites to fill today, between the days to come and the rest. */
  addTodayKinlogPhotoInputItemFromKinlogTimelineListItems({
    kinlogTimelineListItems: items,
    coupleCode,
    nickname,
    isKinlogPhotoAvailable,
    today,
  }: {
    kinlogTimelineListItems: KinlogTimelineListItem[];
    coupleCode: string;
    nickname: string;
    isKinlogPhotoAvailable: boolean;
    today: Date;
  }): KinlogTimelineListItem[] {
    // With the photo feature only a photo fills today, and words leave the invitation in place.
    // Without it, any row of today is enough.
    const isFilled = items.some(
      ({ type, eventDate }) =>
        isSameDay(eventDate, today) && (!isKinlogPhotoAvailable || type === 'KINLOG_PHOTO'),
    );
    if (isFilled) return [...items];
    const now = new Date();
    // Expects the latest day first. Rows lie at midnight, so at 15:00 on 1 May only those from 2
    // May on are later than now. One such row puts the invitation at index 1; with none,
    // findLastIndex gives -1 and it goes to the top, ahead of today's words.
    return items.toSpliced(items.findLastIndex(({ eventDate }) => eventDate > now) + 1, 0, {
      id: 'KINLOG_INPUT',
      type: isKinlogPhotoAvailable ? 'KINLOG_PHOTO_INPUT' : 'KINLOG_DIARY_INPUT',
      eventDate: now,
      createdAt: now,
      coupleCode,
      nickname,
      parentComponent: null,
    });
  },

  mapShouldShowHeaderToKinlogTimelineListItems: (
    items: KinlogTimelineListItem[],
  ): KinlogListRow[] =>
    items.map((item, index) => {
      // Undefined for the first row, which therefore matches no day and gets a header.
      const before = items[index - 1];
      // Each page that joins years of rows compares them all: most differ in what takes no time to compare.
      const goesOnDay =
        before?.eventDate.getDate() === item.eventDate.getDate() &&
        isSameDay(item.eventDate, before.eventDate);
      return goesOnDay ? goesOn(item) : opensDay(item);
    }),
};
