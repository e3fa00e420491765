/*
 * Shows one offered time as a button, with its hour and minute turned into local time for the
 * title. A time whose isSettable is false keeps its place, but is disabled and wears the SOLD_OUT
 * picture.
 */
import { View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';
import { twoDigits } from '#/utils/twoDigits';
import { toLocalTime } from './timeOfDay';
import type { PairloTime } from './usePairloTimeStore';

type Props = {
  pairloTime: PairloTime;
  /**
   * Receives the time just as it came in, not the local hour and minute that the title shows.
   */
  onPress: (pairloTime: PairloTime) => void;
  isSelected: boolean;
};

export function PairloTimeButton({ pairloTime, onPress, isSelected }: Props) {
  const { hour, minute } = toLocalTime(pairloTime);
  return (
    <View>
      <Button
        size="medium"
        variant={isSelected ? 'primary' : 'outlined'}
        title={`${twoDigits(hour)} : ${twoDigits(minute)}`}
        disabled={!pairloTime.isSettable}
        onPress={() => onPress(pairloTime)}
      />
      {!pairloTime.isSettable && <Picture source={IMAGES.SOLD_OUT} style={styles.ribbon} />}
    </View>
  );
}

const styles = {
  ribbon: {
    position: 'absolute',
    top: -4,
    right: -3,
    width: 56,
    height: 18,
    transform: [{ rotate: '4deg' }],
  },
} as const;
