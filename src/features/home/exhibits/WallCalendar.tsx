/*
 * Hangs the calendar on the wall in one of two states. Awake, it hands Exhibit a sprite that
 * replaces the still picture once loaded; asleep, it hands none and the still picture remains. The
 * label changes too, so a screen reader can tell the two apart.
 */
import { useTranslation } from 'react-i18next';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { IMAGES } from '#/ui/pictures/images';
import { SPRITE_CALENDAR_IMAGES } from '#/ui/pictures/sprites';
import { Exhibit } from './Exhibit';

/** Asleep or awake, by colour as well as by motion. */
export function WallCalendar({ isAwake, onPress }: { isAwake: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <PetSpace.OverLayer>
      <Exhibit
        source={IMAGES.CALENDAR_HOME_EXHIBIT}
        sprite={isAwake ? SPRITE_CALENDAR_IMAGES.CAL_EXHIBITION : undefined}
        label={isAwake ? `${t('home.tabKinlog')}, ${t('kinlog.today')}` : t('home.tabKinlog')}
        right={20}
        onPress={onPress}
      />
    </PetSpace.OverLayer>
  );
}
