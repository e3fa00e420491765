import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';

type Props = {
  totalProgressNum: number;
  /** Counted from 1. */
  currentProgressNum: number;
};

export function UserActivateProgressBar({ totalProgressNum, currentProgressNum }: Props) {
  return (
    <View
      role="progressbar"
      aria-label={`${currentProgressNum} / ${totalProgressNum}`}
      aria-valuemax={totalProgressNum}
      aria-valuenow={currentProgressNum}
      style={styles.row}
    >
      {Array.from({ length: totalProgressNum }, (_, index) => index + 1).map((place) => (
        <Picture
          key={place}
          source={place <= currentProgressNum ? IMAGES.POBBY : IMAGES.POBBY_500}
          style={styles.mark}
        />
      ))}
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 16 },
  mark: { width: 24, height: 24 },
} as const;
