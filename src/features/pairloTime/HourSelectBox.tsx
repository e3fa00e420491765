import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type KeyDownEvent, Pressable, ScrollView, View, type ViewStyle } from 'react-native';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { useSnapScroller } from '#/ui/pager/useSnapScroller';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { Picture } from '#/ui/views/Picture';

const HOURS_IN_SIGHT = 5;

type Props = {
  onSelected: (hour: number) => void;
  initHour: number;
  startHour: number;
  endHour: number;
};

/** The hours side by side; the one in the ring counts. */
export function HourSelectBox({ onSelected, initHour, startHour, endHour }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const cellSize = useDimensions().width / HOURS_IN_SIGHT;
  const hours = Array.from({ length: endHour - startHour + 1 }, (_, index) => startHour + index);
  const [chosen, setChosen] = useState(initHour - startHour);

  const choose = (index: number) => {
    const hour = hours[index];
    if (hour === undefined || index === chosen) return;
    setChosen(index);
    onSelected(hour);
  };
  const { scroller, nearest, onScroll, onLayout, hand } = useSnapScroller({
    index: chosen,
    count: hours.length,
    size: cellSize,
    horizontal: true,
    onSettle: choose,
  });

  const onKeyDown = (event: KeyDownEvent) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    choose(chosen + step);
  };

  return (
    <View
      role="radiogroup"
      aria-label={t('sp0307.headerTitle')}
      tabIndex={0}
      onKeyDown={onKeyDown}
      style={[styles.wheel, { height: cellSize }]}
    >
      <OpacityAnimatedView duration={1000}>
        <ScrollView
          ref={scroller}
          horizontal
          onLayout={onLayout}
          {...hand}
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
          snapToInterval={cellSize}
          decelerationRate="fast"
          style={styles.scroller}
          contentContainerStyle={{ paddingHorizontal: 2 * cellSize }}
        >
          {hours.map((hour, index) => (
            <Pressable
              key={hour}
              role="radio"
              aria-checked={index === chosen}
              aria-label={String(hour)}
              tabIndex={-1}
              onPress={() => choose(index)}
              style={[styles.cell, { width: cellSize }]}
            >
              {index === nearest ? (
                <Typography variant="heading1">{hour}</Typography>
              ) : (
                <Typography variant="title1Bold" style={{ color: colors.mono500 }}>
                  {hour}
                </Typography>
              )}
            </Pressable>
          ))}
        </ScrollView>
        <View pointerEvents="none" style={styles.middle}>
          <Picture source={IMAGES.HOUR_RING} style={styles.ring} />
        </View>
      </OpacityAnimatedView>
    </View>
  );
}

const styles = {
  wheel: { alignSelf: 'stretch' },
  // For browsers; phones go by `snapToInterval`.
  scroller: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' } as ViewStyle,
  cell: { justifyContent: 'center', userSelect: 'none', scrollSnapAlign: 'center' } as ViewStyle,
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 75, height: 75 },
} as const;
