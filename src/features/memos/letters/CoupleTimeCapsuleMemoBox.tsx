import { View } from 'react-native';
import { MemoInfo } from '#/features/memos/MemoInfo';
import { IMAGES } from '#/ui/pictures/memos';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = { name: string; date: string; memo: string };

/** A letter on its sheet. One that is still sealed has no text, and shows only whose it is. */
export function CoupleTimeCapsuleMemoBox({ name, date, memo }: Props) {
  return (
    <View style={styles.box}>
      {memo !== '' && <Picture source={IMAGES.TIME_CAPSULE_SHEET} style={styles.sheet} />}
      <MemoInfo name={name} date={date} />
      <View style={styles.letter}>
        <Typography variant="body3Regular" textAlign="left">
          {memo}
        </Typography>
      </View>
    </View>
  );
}

const styles = {
  box: { width: 270, height: 220 },
  sheet: { position: 'absolute', top: -8, left: -10, width: 290, height: 276 },
  letter: { height: 260 },
} as const;
