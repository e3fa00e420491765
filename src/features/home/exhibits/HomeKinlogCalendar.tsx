import { useNavigation } from '@react-navigation/native';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useToday } from '#/app/hooks/useToday';
import { JoinLater } from '#/app/routes/JoinLater';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';
import { useWallCalendar } from './useWallCalendar';
import { WallCalendar } from './WallCalendar';

const loadCount = async () => (await import('./TodaysEntryCount')).TodaysEntryCount;

/** Leads to the timeline. */
export function HomeKinlogCalendar() {
  const navigation = useNavigation();
  const today = useToday();
  const { isAwake, isSeen, onCount, look } = useWallCalendar(today);
  const [startPage] = useStoredString(STORAGE.CALENDAR_STACK_INITIAL_PAGE);

  const open = () => {
    look();
    navigation.navigate(NavigatorName.CALENDAR_STACK, { screen: ScreenName.KINLOG_TIMELINE_PAGE });
    track(EventKey.KINLOG_TAP_PAGEVIEW, {
      previous_screen: 'HomeKinlogIcon',
      tap_type: startPage === ScreenName.KINLOG_CALENDAR_PAGE ? 'CalendarPage' : 'TimelinePage',
    });
  };
  return (
    <>
      <JoinLater load={loadCount} props={{ today, isSeen, onCount }} />
      <WallCalendar isAwake={isAwake} onPress={open} />
    </>
  );
}
