import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { KINLOG_TUTORIAL_NOTION_URL } from '#/app/config/constants';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useToday } from '#/app/hooks/useToday';
import { ScreenName } from '#/app/routes/routeNames';
import { useAsStartPage } from '#/features/kinlog/startPage';
import { useEntries } from '#/features/kinlog/useEntries';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { KinlogTimelinePagePreloader } from './KinlogTimelinePagePreloader';
import { PencilOverlay } from './PencilOverlay';

/** The couple's days on one thread, latest first. */
export function KinlogTimelinePage() {
  const [year, setYear] = useState(() => new Date().getFullYear());
  useTutorial();
  useAsStartPage(ScreenName.KINLOG_TIMELINE_PAGE);
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <Header year={year} />
      <SuspenseOrganizer fallback={<PencilOverlay isFullScreen />}>
        <LoadedTimeline onYearChange={setYear} />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

/** Comes first, until somebody has read or left it. */
const useTutorial = () => {
  const navigation = useNavigation();
  const [isSeen] = useStoredBoolean(STORAGE.IS_KINLOG_TUTORIAL_PRESSED);
  useEffect(() => {
    if (!isSeen) navigation.navigate(ScreenName.KINLOG_TUTORIAL_PAGE);
  }, [isSeen, navigation]);
};

function Header({ year }: { year: number }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const thisYear = useToday().getFullYear();
  return (
    <SubHeader
      // A photo that lies above the page has the lettering in the same place, and the year would show through.
      title={year === thisYear || !isFocused ? LOGOTYPES.KINLOG : String(year)}
      leftIcon={isFocused ? ICONS.TUTORIAL : undefined}
      leftLabel={t('sp0801.faq')}
      onPressLeft={() =>
        navigation.navigate(ScreenName.WEB_PAGE, { uri: KINLOG_TUTORIAL_NOTION_URL })
      }
      rightIcon={isFocused ? ICONS.KINLOG_CALENDAR : undefined}
      rightLabel={t('kinlog.tutorialPetCalendar')}
      onPressRight={() => {
        navigation.navigate(ScreenName.KINLOG_CALENDAR_PAGE, undefined, { pop: true });
        track(EventKey.KINLOG_VIEW_ICON_CLICK, { tap_type: 'CalendarPage' });
      }}
    />
  );
}

function LoadedTimeline({ onYearChange }: { onYearChange: (year: number) => void }) {
  const todayPlainDateString = dateTimeUtils.formatDateToPlainDateString(useToday());
  const [openedOn] = useState(todayPlainDateString);
  const kinlogs = useEntries({
    input: { todayPlainDateString },
    // Whoever reads older days as another one begins stays among them.
    first: todayPlainDateString === openedOn ? 20 : 100,
    last: 0,
  });
  return (
    kinlogs && (
      <KinlogTimelinePagePreloader
        kinlogsPaginationQueryRef={kinlogs}
        onYearChange={onYearChange}
      />
    )
  );
}
