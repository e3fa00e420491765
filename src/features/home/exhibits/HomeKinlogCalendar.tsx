/*
 * Hangs the wall calendar that opens the timeline. TodaysEntryCount draws nothing; it feeds
 * today's count into useWallCalendar, whose isSeen in turn spares it the request when the app
 * returns to the foreground.
 */
import { useNavigation } from '@react-navigation/native';
import { useToday } from '#/app/hooks/useToday';
import { JoinLater } from '#/app/routes/JoinLater';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { trackKinlogVisit } from '#/features/kinlog/startPage';
import { useWallCalendar } from './useWallCalendar';
import { WallCalendar } from './WallCalendar';

const loadCount = async () => (await import('./TodaysEntryCount')).TodaysEntryCount;

/** Leads to the timeline. */
export function HomeKinlogCalendar() {
  const navigation = useNavigation();
  const today = useToday();
  const { isAwake, isSeen, onCount, look } = useWallCalendar(today);

  // look() marks what has been counted as seen, so the calendar sleeps until the count grows. With
  // pop, a timeline already in the stack is returned to instead of a second one being added.
  const open = () => {
    look();
    trackKinlogVisit('HomeKinlogIcon');
    navigation.navigate(NavigatorName.CALENDAR_STACK, {
      screen: ScreenName.KINLOG_TIMELINE_PAGE,
      pop: true,
    });
  };
  return (
    <>
      <JoinLater load={loadCount} props={{ today, isSeen, onCount }} />
      <WallCalendar isAwake={isAwake} onPress={open} />
    </>
  );
}
