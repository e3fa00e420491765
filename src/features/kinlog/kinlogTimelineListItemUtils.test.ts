/*
 * Checks how loaded entries become the rows of a list, the marks of a day and the heads of
 * reminders. Small builders make entries with just the fields these tests need, and toItems sends
 * them through the first mapping step, so the tests of invitations and marks work on mapped rows
 * rather than on rows written by hand. Whatever depends on today runs with the clock set to 15:00
 * on 1 May 2030.
 */
import { kinlogCalendarUtils } from './kinlogCalendarUtils';
import { type Kinlog, kinlogTimelineListItemUtils } from './kinlogTimelineListItemUtils';

const user = (id: string) =>
  ({ id, subset: { __typename: 'ActiveUserSubset', nickname: 'Honey' } }) as const;

type Words = { day: string; writer?: string; isRepresented?: boolean; createdAt?: string };

/**
 * The writer is mina unless another is named, and mina is also me, so entries are the user's own
 * by default. The rest is spread last to override createdAt and isRepresented.
 */
const kinlog = (id: string, subset: object, { day, writer = 'mina', ...rest }: Words) =>
  ({
    id,
    plainDateString: day,
    createdAt: '2030-05-01T08:00:00.000Z',
    isRepresented: false,
    writer: user(writer),
    couple: { uniqueCode: 'LOVE', me: user('mina') },
    subset,
    ...rest,
  }) as unknown as Kinlog;

const photo = (id: string, sequence: number, words: Words) =>
  kinlog(id, { __typename: 'KinlogPhotoNode', url: `https://photos/${id}`, sequence }, words);

/**
 * The title repeats the id, so a test can recognise an entry by its words as well.
 */
const diary = (id: string, words: Words) => {
  // These two numbers come back in the expected sealInfo of the marks below.
  const seal = { sealType: 5, sealTheme: { themeType: 1 } };
  return kinlog(id, { __typename: 'KinlogDiaryNode', title: id, isWithUs: false, seal }, words);
};

const toItems = (entries: Kinlog[], isKinlogPhotoAvailable = true) =>
  kinlogTimelineListItemUtils.mapDayTimelinesKinlogsToKinlogTimelineListItem({
    kinlogs: { edges: entries.map((node) => ({ node })) } as never,
    isKinlogPhotoAvailable,
  });

// The row for 2 May comes first. On 1 May the photos with sequence 3 and 1 form one row that takes
// its id from tea, followed by rain. The row for 30 April closes the list, and 31 February is no
// day, so that entry drops out.
test('entries stand by day, latest first, with a day’s photos joined ahead of its words', () => {
  const items = toItems([
    diary('rain', { day: '20300501' }),
    photo('cat', 1, { day: '20300501' }),
    diary('nonsense', { day: '20300231' }),
    photo('tea', 3, { day: '20300501', writer: 'jun' }),
    diary('sea', { day: '20300502' }),
    photo('bus', 9, { day: '20300430' }),
  ]);
  expect(items.map(({ id }) => id)).toEqual(['sea', 'tea', 'rain', 'bus']);
  // Both call each other Honey.
  expect(items[1]).toMatchObject({
    photos: [
      { kinlogNodeId: 'tea', isMine: false },
      { kinlogNodeId: 'cat', isMine: true },
    ],
  });
});

// HUNDREDS has no seal of its own in the table and shows the fallback to 0.
test.each([
  ['OUR_START', 2],
  ['NUBBIT_MEETING', 3],
  ['HUNDREDS', 0],
])('an anniversary %s has seal %i', (anniversaryType, sealType) => {
  const subset = { __typename: 'KinlogAnniversaryNode', anniversaryType, createdAt: '' };
  expect(toItems([kinlog('day', subset, { day: '20300501' })])).toMatchObject([
    { seal: { sealThemeType: 2, sealType }, isWithUs: true },
  ]);
});

describe('today', () => {
  // Months count from 0, so 4 is May. The hour matters: the invitation carries the present moment,
  // which has to lie after today's midnight and before tomorrow's.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 4, 1, 15) }));
  afterEach(() => jest.useRealTimers());

  const tomorrow = diary('tomorrow', { day: '20300502' });
  const now = diary('now', { day: '20300501' });
  const yesterday = diary('yesterday', { day: '20300430' });
  // A dash after an id stands for a row without a header, one whose day has already begun with the
  // row above.
  test.each([
    { has: 'nothing', entries: [], rows: ['KINLOG_INPUT'] },
    { has: 'later days', entries: [tomorrow], rows: ['tomorrow', 'KINLOG_INPUT'] },
    { has: 'older days', entries: [yesterday], rows: ['KINLOG_INPUT', 'yesterday'] },
    {
      has: 'words but no photo',
      entries: [tomorrow, now, yesterday],
      rows: ['tomorrow', 'KINLOG_INPUT', 'now —', 'yesterday'],
    },
    {
      has: 'a photo',
      entries: [photo('cat', 1, { day: '20300501' }), now],
      rows: ['cat', 'now —'],
    },
    {
      has: 'words, without the photo feature',
      entries: [photo('cat', 1, { day: '20300501' }), now],
      isWithoutPhotos: true,
      rows: ['now'],
    },
  ])('is invited to where the list has $has', ({ entries, isWithoutPhotos, rows }) => {
    // The flag goes to both steps: without the feature the photo makes no row, and the words alone
    // fill today.
    const items =
      kinlogTimelineListItemUtils.addTodayKinlogPhotoInputItemFromKinlogTimelineListItems({
        kinlogTimelineListItems: toItems(entries, !isWithoutPhotos),
        coupleCode: '',
        nickname: '',
        isKinlogPhotoAvailable: !isWithoutPhotos,
        today: new Date(2030, 4, 1),
      });
    expect(
      kinlogTimelineListItemUtils
        .mapShouldShowHeaderToKinlogTimelineListItems(items)
        .map(({ id, shouldShowHeader }) => (shouldShowHeader ? id : `${id} —`)),
    ).toEqual(rows);
  });

  // Both entries share a day and keep their order. Unpinned, the second takes the day, and its age
  // of a month makes hasNewEvent false. Pinned, the first holds the day and brings its own recent
  // createdAt.
  test.each([
    ['the last entry', [{}, {}], { sealInfo: { themeType: 1, sealType: 5 }, hasNewEvent: false }],
    ['the pinned entry', [{ isRepresented: true }, {}], { hasNewEvent: true }],
  ])('is marked by %s', (_, [first, second], marks) => {
    const old = '2030-04-01T08:00:00.000Z';
    const recent = new Date().toISOString();
    const { actions } = kinlogCalendarUtils.getRestoreSealsActions({
      events: toItems([
        diary('first', { day: '20300501', createdAt: recent, ...first }),
        diary('second', { day: '20300501', createdAt: old, ...second }),
      ]),
    });
    expect(actions).toHaveLength(1);
    const [mark] = actions;
    // The day starts out with photos and a selection: the mark has to remove the former and keep
    // the latter.
    const photos = [{ url: '', isMine: true, kinlogNodeId: '' }];
    expect(mark?.type === 'day' && mark.newData({ isSelected: true, photos })).toMatchObject({
      isSelected: true,
      photos: undefined,
      hasOverTwoEvents: true,
      ...marks,
    });
  });

  // The photo row is sorted ahead of the diary and holds the day at once, so the pin comes too
  // late to replace it. The diary still raises the count to 2.
  test('is marked by its photos before anything pinned', () => {
    const { actions } = kinlogCalendarUtils.getRestoreSealsActions({
      events: toItems([
        diary('pinned', { day: '20300501', isRepresented: true }),
        photo('cat', 1, { day: '20300501' }),
      ]),
    });
    const [mark] = actions;
    // Called without data, as for a day that holds nothing yet.
    expect(mark?.type === 'day' && mark.newData()).toMatchObject({
      photos: [{ kinlogNodeId: 'cat' }],
      hasOverTwoEvents: true,
    });
  });
});

// The photo of 1 May was made an hour after the diary and would win if photos took part. The day
// that has only a photo gets no head at all.
test('a morning reminds of words, not of photos', () => {
  const recent = { day: '20300501', createdAt: '2030-05-01T09:00:00.000Z' };
  expect(
    kinlogCalendarUtils.generateTopScheduleListByDate([
      diary('picnic', { day: '20300501' }),
      photo('cat', 1, recent),
      photo('tea', 2, { day: '20300502' }),
    ]),
  ).toMatchObject([{ scheduleTitle: 'picnic', schedulesCount: 1 }]);
});
