/*
 * Draws one pressable day of a month page from the marks stored under its date: ring, number,
 * seal, photo and extra marker. The marks come in through useDayData, while the page passes down
 * the look and what a press does. A press only hands back the date and how it is marked; the marks
 * change elsewhere and return through the same hook.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useToday } from '#/app/hooks/useToday';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { isPhotoFaded } from '#/features/calendar/isPhotoFaded';
import { PhotoButton } from '#/features/calendar/PhotoButton';
import { pressOnSpace } from '#/ui/buttons/pressOnSpace';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useDayData } from './CalendarDataProvider';
import { CalendarSeal } from './CalendarSeal';
import { DayNumber } from './DayNumber';
import { ExtraMarker } from './ExtraMarker';
import { SelectionRing } from './SelectionRing';

export type DayLook = {
  /**
   * isSelected tells how the day was marked when it was pressed, not what it is to become.
   */
  onPress: (date: Date, isSelected: boolean) => void;
  /** Days are being picked. */
  isSelectMode: boolean;
  /** Photos take the place of seals. */
  isKinlog: boolean;
  calendarWidth: number;
};

type Props = DayLook & { date: Date; label: string };

/** A day with what it holds. */
export function CalendarDay({
  date,
  label,
  onPress,
  isSelectMode,
  isKinlog,
  calendarWidth,
}: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const data = useDayData(date);
  const today = useToday();
  const isToday = isSameDay(date, today);
  const unit = calendarUtils.getRelativeSize({ size: 1, deviceWidth: calendarWidth });

  // Only the first photo is drawn. An empty list gives undefined, the same as no list at all.
  const photo = data?.photos?.[0];
  // With isKinlog a photo hides the seal. Without it a day that has both draws both, and the photo
  // lies on top because it comes later.
  const seal = isKinlog && photo ? undefined : data?.sealInfo;
  // A day without marks counts as not selected. In select mode the same function also serves
  // pressOnSpace, so key and touch report the same state.
  const press = () => onPress(date, data?.isSelected ?? false);
  return (
    <Pressable
      role={isSelectMode ? 'checkbox' : 'button'}
      aria-label={seal || photo ? `${label}, ${t('home.tabKinlog')}` : label}
      aria-checked={isSelectMode ? (data?.isSelected ?? false) : undefined}
      onPress={press}
      {...(isSelectMode && pressOnSpace(press))}
      style={styles.day}
    >
      {isToday && <SelectionRing date={date} />}
      <DayNumber date={date} color={colors.mono800} />
      {seal && (
        <CalendarSeal
          key={`${seal.themeType}-${seal.sealType}`}
          seal={seal}
          size={45 * unit}
          isPlaying={isSelectMode || isToday}
        />
      )}
      {photo && (
        <View aria-hidden style={[styles.photo, { top: 22 * unit }]}>
          <PhotoButton
            url={photo.url}
            disabled
            isGrayscaled={isKinlog && isPhotoFaded(date, today)}
            style={{ width: 42 * unit, height: 42 * unit }}
          />
        </View>
      )}
      {data && (isKinlog || seal) && <ExtraMarker {...data} unit={unit} />}
    </Pressable>
  );
}

const styles = {
  day: { flex: 1 },
  // Presses go through to the day.
  photo: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
} as const;
