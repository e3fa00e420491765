/*
 * Declares what params the Kinlog screens take, and how each screen is loaded and shown. The param
 * types merge into React Navigation's global list, so they hold wherever the app navigates. The
 * two records then tie screen names to pages, whose modules are imported inside functions handed
 * to `branch`, so that importing these records doesn't pull the pages in. The three diary pages
 * have param types but no entry in either record, where only their stack navigator stands.
 */
import type { KinlogQuery$data } from '#/__generated__/KinlogQuery.graphql';
import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import type { Inside } from '#/app/routes/params';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import type { ParentComponent } from './kinlogTimelineListItem';

/** For analytics. */
type Origin = 'TimelinePage' | 'CalendarPage' | 'DayBottomSheet' | 'TodayPlaceholder';
/**
 * Travels in the params from the page where a photo was pressed to the viewer, and on to the
 * loading page, which reports the text and the status once the entry is written.
 */
export type PhotoAnalytics = {
  placeholderText: string;
  status: 'OnlyMe' | 'Both';
  /**
   * Without it the loading page sends no pageview event.
   */
  parentComponent?: ParentComponent;
};

/**
 * `RootParamList` is an interface, so these keys are added to those declared elsewhere instead of
 * replacing them.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [NavigatorName.KINLOG_INPUT_DIARY_STACK]: Inside<
        | typeof ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE
        | typeof ScreenName.KINLOG_INPUT_DIARY_SEAL_PAGE
        | typeof ScreenName.KINLOG_INPUT_DIARY_DATE_PAGE
      >;
      [ScreenName.KINLOG_TIMELINE_PAGE]: { kinlogId?: string } | undefined;
      [ScreenName.KINLOG_CALENDAR_PAGE]: { notiId?: string } | undefined;
      [ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE]:
        | {
            fromPage?: Origin;
            /** The entry to change; without it a new one is written. */
            kinlogData?: KinlogQuery$data;
            /** The day of a new entry. */
            selectedDate?: Date;
          }
        | undefined;
      [ScreenName.KINLOG_INPUT_DIARY_SEAL_PAGE]: { fromPage?: Origin } | undefined;
      [ScreenName.KINLOG_INPUT_DIARY_DATE_PAGE]: { fromPage?: Origin } | undefined;
      [ScreenName.KINLOG_TUTORIAL_PAGE]: undefined;
      [ScreenName.KINLOG_PHOTO_VIEWER_PAGE]: {
        /**
         * The viewer starts at the first id and shortens this list itself as photos are deleted.
         * With an empty list it has no current photo, and its menu button does nothing.
         */
        photoKinlogIds: string[];
        analyticsData: PhotoAnalytics;
      };
      /**
       * `mode` decides whether `updateKinlogPhotoId` exists. A caller can't ask for an update
       * without saying which entry is meant, and the loading page must test `mode` before it reads
       * the id.
       */
      [ScreenName.KINLOG_INPUT_PHOTO_LOADING_PAGE]: {
        uploadImageURI: string;
        uploadImageMimeType: string;
        /**
         * The day that a new photo is written for. With `update` the entry keeps its own day, and
         * this goes only into the success event.
         */
        eventDate: Date;
        analyticsData: PhotoAnalytics;
      } & ({ mode: 'create' } | { mode: 'update'; updateKinlogPhotoId: string });
    }
  }
}

/**
 * The viewer has to stay a transparent modal with a transparent `contentStyle`: its own backdrop
 * is black at 0.2, so the page below shows through. An opaque content style would hide that page.
 */
export const pages: Pages = {
  [ScreenName.KINLOG_INPUT_PHOTO_LOADING_PAGE]: {
    page: branch(
      async () =>
        (await import('./photos/KinlogInputPhotoLoadingPage')).KinlogInputPhotoLoadingPage,
    ),
    openedFrom: [ScreenName.KINLOG_TIMELINE_PAGE, ScreenName.KINLOG_PHOTO_VIEWER_PAGE],
    options: { animation: 'fade' },
    isKinlogRenewal: true,
  },
  [NavigatorName.KINLOG_INPUT_DIARY_STACK]: {
    page: branch(
      async () =>
        (await import('./editor/KinlogInputDiaryStackNavigator')).KinlogInputDiaryStackNavigator,
    ),
    openedFrom: [ScreenName.KINLOG_TIMELINE_PAGE, ScreenName.KINLOG_CALENDAR_PAGE],
    isKinlogRenewal: true,
  },
  [ScreenName.KINLOG_TUTORIAL_PAGE]: {
    page: branch(async () => (await import('./tutorial/KinlogTutorialPage')).KinlogTutorialPage),
    // It comes with the timeline.
    openedFrom: [ScreenName.HOME_PAGE],
    isKinlogRenewal: true,
  },
  [ScreenName.KINLOG_PHOTO_VIEWER_PAGE]: {
    page: branch(
      async () => (await import('./photos/KinlogPhotoViewerPage')).KinlogPhotoViewerPage,
    ),
    openedFrom: [ScreenName.KINLOG_TIMELINE_PAGE, ScreenName.KINLOG_CALENDAR_PAGE],
    options: {
      presentation: 'transparentModal',
      animation: 'slide_from_bottom',
      contentStyle: { backgroundColor: 'transparent' },
    },
    isKinlogRenewal: true,
  },
};

/** Stands above the pages of the Kinlog tab, in a branch of its own. */
export const KinlogDayBottomSheet = branch(
  async () => (await import('./daySheet/KinlogDayBottomSheet')).KinlogDayBottomSheet,
);

/** In the Kinlog tab. */
export const kinlogPages: Pages = {
  [ScreenName.KINLOG_TIMELINE_PAGE]: {
    page: branch(async () => (await import('./timeline/KinlogTimelinePage')).KinlogTimelinePage),
    openedFrom: [ScreenName.HOME_PAGE, ScreenName.KINLOG_CALENDAR_PAGE],
    options: { animation: 'fade' },
    isKinlogRenewal: true,
  },
  [ScreenName.KINLOG_CALENDAR_PAGE]: {
    page: branch(async () => (await import('./month/KinlogCalendarPage')).KinlogCalendarPage),
    openedFrom: [ScreenName.HOME_PAGE, ScreenName.KINLOG_TIMELINE_PAGE],
    options: { animation: 'fade' },
    isKinlogRenewal: true,
  },
};
