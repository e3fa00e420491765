/*
 * Draws one schedule as a row with its seal, title, pin and badge for new entries, and a line
 * below. The schedule comes in through `data`, and presses go back to the parent. The row keeps no
 * state of its own besides what `useClock` tells it about newness.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useClock } from '#/app/hooks/useClock';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { getSealSprite } from '#/features/calendar/seals/sealSprite';
import { Touchable } from '#/ui/buttons/Touchable';
import { CALENDAR_ICONS, CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { SpriteSheet } from '#/ui/sprites/SpriteSheet';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import type { Schedule } from './useSchedules';

type Props = {
  data: Schedule;
  /**
   * Without it the row is disabled, even if `onLongPress` is given.
   */
  onPress?: () => void;
  onLongPress?: () => void;
  /** Smaller, for a popup. */
  isExhibitMode?: boolean;
};

export function CalendarScheduleListItem({
  data: { title, seal, isRepresented, createdAt },
  onPress,
  onLongPress,
  isExhibitMode = false,
}: Props) {
  const { t } = useTranslation();
  // Asked through the clock because the answer depends on the time as well as on `createdAt`.
  const isNew = useClock(() => calendarUtils.isNew(new Date(createdAt)));
  // The one size serves the seal, the picture that replaces it and the box around them, so titles
  // line up with or without a seal.
  const size = isExhibitMode ? 40 : 50;
  // There are three outcomes: a sprite, the round picture when the schedule has no seal, or an
  // empty box when a seal has no sprite. The box keeps its width in each case. The sprite's key is
  // made of theme and type, so another seal mounts a new sprite instead of changing the running
  // one.
  const sprite = seal && getSealSprite(seal);
  return (
    <View>
      <Touchable
        disabled={!onPress}
        activeOpacity={0.7}
        onPress={onPress}
        onLongPress={onLongPress}
        style={styles.row}
      >
        <View style={{ width: size, height: size }}>
          {sprite && (
            <SpriteSheet key={`${seal.themeType}-${seal.sealType}`} {...sprite} width={size} />
          )}
          {!seal && (
            <Picture
              source={CALENDAR_IMAGES.ROUND_SCHEDULE}
              resizeMode="contain"
              style={{ width: size, height: size }}
            />
          )}
        </View>
        <Typography variant="body2Bold" textAlign="left" style={styles.title}>
          {title}
        </Typography>
        {isRepresented && (
          <Picture
            source={CALENDAR_ICONS.PIN}
            label={t('kinlog.pinned')}
            resizeMode="contain"
            style={styles.pin}
          />
        )}
        {isNew && (
          <Picture source={CALENDAR_IMAGES.NEW_LABEL} resizeMode="contain" style={styles.label} />
        )}
      </Touchable>
      <Picture
        source={CALENDAR_IMAGES.SCHEDULE_LIST_LINE_BOX}
        resizeMode="contain"
        style={[styles.line, isExhibitMode && styles.raised]}
      />
    </View>
  );
}

const styles = {
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 55,
    marginLeft: 3,
    marginRight: 15,
    paddingLeft: 15,
  },
  // So that a long web address breaks.
  title: { flex: 1, minWidth: 0 },
  pin: { width: 24, height: 24 },
  label: { position: 'absolute', left: 0, top: 0, width: 25, height: 25 },
  line: { width: '100%', height: 15 },
  raised: { marginTop: -5 },
} as const;
