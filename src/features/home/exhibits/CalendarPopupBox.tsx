/*
 * Draws one day's schedules in a popup card. The list comes in already ordered; its first item is
 * drawn large by FirstSchedule and once more as a row in the list below, while an empty list gives
 * a picture and a line of text. The popup keeps no state of its own: closing and adding go out
 * through the two callbacks, and the parent decides whether it is visible.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { CALENDAR_VALUES, calendarUtils } from '#/features/calendar/calendarUtils';
import { AddDiaryButton } from '#/features/calendar/frame/AddDiaryButton';
import { getSealSprite } from '#/features/calendar/seals/sealSprite';
import { CalendarScheduleListItem } from '#/features/schedules/CalendarScheduleListItem';
import type { Schedule } from '#/features/schedules/useSchedules';
import { writerOf } from '#/features/schedules/writerOf';
import { IconButton } from '#/ui/buttons/IconButton';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { ICONS } from '#/ui/pictures/icons';
import { PopupModal } from '#/ui/popups/PopupModal';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Picture } from '#/ui/views/Picture';

type Props = {
  isVisible: boolean;
  day: Date;
  /** The pinned one first. */
  schedules: readonly Schedule[];
  /**
   * The close button and the popup's onBack both end here, so the parent has a single place to
   * hide it.
   */
  onClose: () => void;
  onPressAddEvent: () => void;
};

/** What today holds, with its first schedule large. */
export function CalendarPopupBox({ isVisible, day, schedules, onClose, onPressAddEvent }: Props) {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;
  const language = useGlobalStore((state) => state.coupleLocale);
  // Written for the couple's locale, and used twice: as the heading and as the popup's label.
  const title = calendarUtils.formatDay(day, language);
  // Undefined for an empty list, which is what brings up the empty view. It isn't taken out of the
  // array, so three schedules give one large and three rows. The add button depends on the count
  // alone: it also stands in the empty view and goes once MAX_SCHEDULES is reached.
  const [first] = schedules;
  return (
    <PopupModal visible={isVisible} label={title} onBack={onClose} closesBeside>
      <View style={styles.card}>
        <BackgroundImageView edges={[]}>
          <Typography role="heading" variant="title3Bold" style={styles.title}>
            {title}
          </Typography>
          <IconButton
            source={ICONS.LEAVE}
            size={32}
            aria-label={t('common.close')}
            onPress={onClose}
            style={styles.close}
          />
          {first ? (
            <>
              <FirstSchedule key={first.id} schedule={first} />
              <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
                {schedules.map((schedule) => (
                  <CalendarScheduleListItem key={schedule.id} data={schedule} isExhibitMode />
                ))}
              </ScrollView>
            </>
          ) : (
            <View style={styles.empty}>
              <Picture
                source={CALENDAR_IMAGES.EMPTY_SCHEDULE}
                resizeMode="contain"
                style={styles.picture}
              />
              <Typography variant="body2Bold" style={{ color: mono500 }}>
                {t('kinlog.noScheduleToday')}
              </Typography>
            </View>
          )}
          {schedules.length < CALENDAR_VALUES.MAX_SCHEDULES && (
            <AddDiaryButton size={70} onPress={onPressAddEvent} />
          )}
        </BackgroundImageView>
      </View>
    </PopupModal>
  );
}

/**
 * Keyed by the schedule's id where it is used, so another first schedule mounts a fresh instance
 * instead of reusing this one.
 */
function FirstSchedule({ schedule }: { schedule: Schedule }) {
  const { t } = useTranslation();
  const { mono600 } = usePairloTheme().theme.main.colors;
  const { seal, title } = schedule;
  // Without a seal the lookup is skipped, and without a sprite the round picture steps in, 68 wide
  // like the sprite. The sprite's key joins theme and seal type, so a new seal on the same
  // schedule starts its animation afresh.
  const sprite = seal && getSealSprite(seal);
  return (
    <View style={styles.first}>
      {sprite ? (
        <LoopingSprite key={`${seal.themeType}-${seal.sealType}`} sprite={sprite} width={68} />
      ) : (
        <Picture
          source={CALENDAR_IMAGES.ROUND_SCHEDULE}
          resizeMode="contain"
          style={styles.round}
        />
      )}
      <Typography variant="body1Bold" numberOfLines={2} style={styles.name}>
        {title}
      </Typography>
      <Typography variant="username2" style={{ color: mono600 }}>
        {writerOf(schedule) ?? t('user.noPartner')}
      </Typography>
    </View>
  );
}

/**
 * The title's side margin of 50 clears the close button, which reaches 10 + 32 = 42 in from the
 * right edge. The card needs its hidden overflow, or the background would cover the rounded
 * corners.
 */
const styles = {
  card: { width: '100%', height: 450, borderRadius: 5, overflow: 'hidden' },
  title: { marginVertical: 15, marginHorizontal: 50 },
  close: { position: 'absolute', top: 12, right: 10 },
  first: { alignItems: 'center', gap: 4, marginBottom: 16 },
  round: { width: 68, height: 68 },
  name: { maxWidth: 270 },
  // The last row can be scrolled clear of the button.
  list: { paddingBottom: 90 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, marginBottom: 82 },
  picture: { width: 170, height: 113 },
} as const;
