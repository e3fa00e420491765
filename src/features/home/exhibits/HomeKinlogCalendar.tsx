import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useToday } from '#/app/hooks/useToday';
import { JoinLater } from '#/app/routes/JoinLater';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean, useStoredString } from '#/storage/useStored';
import { IMAGES } from '#/ui/pictures/images';
import { SPRITE_CALENDAR_IMAGES } from '#/ui/pictures/sprites';
import { Exhibit } from './Exhibit';

const loadCount = async () => (await import('./TodaysEntryCount')).TodaysEntryCount;

/** Sleeps on the wall, and wakes up when today brings something that hasn't been looked at. */
export function HomeKinlogCalendar() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const today = useToday();
  const [isPressed, setIsPressed] = useStoredBoolean(STORAGE.IS_CALENDAR_PRESSED);
  const [startPage] = useStoredString(STORAGE.CALENDAR_STACK_INITIAL_PAGE);
  const [counted, setCounted] = useState({ day: today, count: 0 });
  // Each day starts from none.
  const count = counted.day === today ? counted.count : 0;
  const isAwake = count > 0 && !isPressed;

  const onCount = (next: number) => {
    if (next > count) setIsPressed(false);
    setCounted({ day: today, count: next });
  };
  const open = () => {
    if (isAwake) setIsPressed(true);
    navigation.navigate(NavigatorName.CALENDAR_STACK, { screen: ScreenName.KINLOG_TIMELINE_PAGE });
    track(EventKey.KINLOG_TAP_PAGEVIEW, {
      previous_screen: 'HomeKinlogIcon',
      tap_type: startPage === ScreenName.KINLOG_CALENDAR_PAGE ? 'CalendarPage' : 'TimelinePage',
    });
  };

  return (
    <>
      <JoinLater load={loadCount} props={{ today, isSeen: count > 0 && !isAwake, onCount }} />
      <PetSpace.OverLayer>
        <Exhibit
          source={IMAGES.CALENDAR_HOME_EXHIBIT}
          sprite={isAwake ? SPRITE_CALENDAR_IMAGES.CAL_EXHIBITION : undefined}
          label={isAwake ? `${t('home.tabKinlog')}, ${t('kinlog.today')}` : t('home.tabKinlog')}
          right={20}
          onPress={open}
        />
      </PetSpace.OverLayer>
    </>
  );
}
