/*
 * Lets the user pick an hour on the wheel and then one of the times offered for it. The hour is
 * local state and decides what usePairloTimes asks for, while the chosen time goes to the shared
 * store, where the later steps read it. With a ticket the same screen changes an existing time,
 * with other texts and another opening notice. The button to go on needs a choice that differs
 * from the couple's current time.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CouplePairloTimeFragment$key } from '#/__generated__/CouplePairloTimeFragment.graphql';
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import { coupleInfoFragment, couplePairloTimeFragment } from '#/operations/couple/Couple';
import { Button } from '#/ui/buttons/Button';
import { IconButton } from '#/ui/buttons/IconButton';
import { BasicHeader } from '#/ui/headers/BasicHeader';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { ChosenTime } from './ChosenTime';
import { HourSelectBox } from './HourSelectBox';
import { PairloTimeButton } from './PairloTimeButton';
import { type NoticeType, PairloTimeModalSwitcher } from './PairloTimeModalSwitcher';
import { TooltipBox } from './TooltipBox';
import { usePairloTimeStore } from './usePairloTimeStore';
import { usePairloTimes } from './usePairloTimes';

type Props = {
  onPressConfirm: () => void;
  onPressLeave: () => void;
  couple: NonNullable<CoupleQuery$data['couple']>;
  ticketId?: string;
};

/** An hour on the wheel, then one of its times. */
export function TimeSelectOrganizer({ onPressConfirm, onPressLeave, couple, ticketId }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // Goes into the store along with each chosen time.
  const { locale } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  // The time that the couple has now, or null before the first one is set.
  const { pairloTime: current } = useFragment<CouplePairloTimeFragment$key>(
    couplePairloTimeFragment,
    couple,
  );
  // The choice does not depend on the wheel. Turning to another hour keeps it, though no button of
  // the new hour is then marked, since buttons are matched by id.
  const { selectedPairloTime: selected, setSelectedPairloTime } = usePairloTimeStore();

  const isChange = Boolean(ticketId);
  // The first notice depends on the ticket. The tutorial button replaces it with 'caution', and
  // nothing sets it back, so the first notice appears once per visit.
  const [noticeType, setNoticeType] = useState<NoticeType>(isChange ? 'change' : 'initialize');
  // Starts open, so the notice greets the user before the first choice.
  const [isNoticeOpen, setIsNoticeOpen] = useState(true);
  // Read once and kept, from 0 to 23 like the wheel. Someone who opens the page at 14:59 still has
  // 14 as the starting hour at 15:00, so the wheel does not get a new start while in use.
  const [initHour] = useState(() => new Date().getHours());
  // Begins with the wheel's own first hour, so the times match it before it has been turned.
  const [hour, setHour] = useState(initHour);
  const times = usePairloTimes(hour, { usedItem: isChange });
  // Compares hour and minute, not ids. With a current time of 9:30, choosing 9:30 shows the hint
  // and blocks the button, while 9:00 passes. Without a current time, selected.hour meets
  // undefined and the result is false, so current.minute is never read from null.
  const isSameTime =
    selected !== null && selected.hour === current?.hour && selected.minute === current.minute;

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.page}>
      <BasicHeader
        title={t(isChange ? 'sp0307.ticketModeHeaderTitle' : 'sp0307.headerTitle')}
        leftElement={
          <>
            <IconButton
              source={ICONS.TUTORIAL}
              aria-label={t('pairloTime.tutorialPopupTitle')}
              onPress={() => {
                // Both changes land in one render, so the popup opens with the right text at once.
                setNoticeType('caution');
                setIsNoticeOpen(true);
              }}
            />
            <TooltipBox isVisible text={t('pairloTime.tooltip')} />
          </>
        }
        rightElement={
          <IconButton source={ICONS.LEAVE} aria-label={t('common.close')} onPress={onPressLeave} />
        }
        style={styles.header}
      />
      <HourSelectBox onSelected={setHour} initHour={initHour} startHour={0} endHour={23} />
      <Picture source={IMAGES.DIVIDER} resizeMode="stretch" style={styles.line} />
      <ScrollView
        style={styles.scroller}
        contentContainerStyle={styles.times}
        alwaysBounceVertical={false}
      >
        {times.map((time) => (
          <PairloTimeButton
            key={time.id}
            pairloTime={time}
            isSelected={time.id === selected?.id}
            onPress={(pairloTime) => setSelectedPairloTime({ pairloTime, locale })}
          />
        ))}
      </ScrollView>
      <View style={styles.choice}>
        {selected && <ChosenTime label={t('pairloTime.currentText')} />}
        {isSameTime && (
          <Typography variant="body3Bold" style={[styles.sameTime, { color: colors.red200 }]}>
            {t('sp0307.ticketModeSameTime')}
          </Typography>
        )}
      </View>
      <Button
        title={t('common.confirm')}
        disabled={!selected || isSameTime}
        onPress={onPressConfirm}
      />
      <PairloTimeModalSwitcher
        type={noticeType}
        isOpen={isNoticeOpen}
        onClose={() => setIsNoticeOpen(false)}
      />
    </SafeAreaView>
  );
}

/**
 * The list is as high as its buttons and shrinks when there are too many, which makes it scroll.
 * The choice below keeps at least 110 even when empty, so there is always room for the chosen
 * time, and the hint about the same time is placed absolutely so that it moves nothing. The
 * header's zIndex keeps the tooltip above the wheel, which is drawn later.
 */
const styles = {
  page: { flex: 1, alignItems: 'center', paddingBottom: 54 },
  // Room for the hint below the icon.
  header: { marginBottom: 34, zIndex: 1 },
  line: { width: 335, height: 3, marginTop: 17 },
  scroller: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  times: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 15,
    rowGap: 12,
    paddingTop: 22,
    // The last buttons take presses from below them, too. Without room for that, a scroll bar would show.
    paddingBottom: 7,
  },
  choice: { flexGrow: 1, minHeight: 110, alignSelf: 'stretch', justifyContent: 'center' },
  sameTime: { position: 'absolute', bottom: 10, alignSelf: 'center' },
} as const;
