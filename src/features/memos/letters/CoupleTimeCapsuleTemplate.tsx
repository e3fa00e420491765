/*
 * Draws a letter's envelope and, on top of it, either the open letter or a lock with a countdown.
 * It decides nothing itself: the caller says through isOpened which of the two is shown.
 */
import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/memos';
import { Picture } from '#/ui/views/Picture';
import { CoupleTimeCapsuleMemoBox } from './CoupleTimeCapsuleMemoBox';
import { CoupleTimeCapsuleTimer } from './CoupleTimeCapsuleTimer';
import { frameOf } from './frameOf';

/**
 * The one date serves both states, as the date on the open letter and as the target of the
 * countdown.
 */
type Props = { memo: string; name: string; date: string; isOpened: boolean; frameIndex: string };

/** A letter in its envelope, or the envelope with a lock and the time that is left. */
export function CoupleTimeCapsuleTemplate({ memo, name, date, isOpened, frameIndex }: Props) {
  return (
    <View style={styles.card}>
      <Picture source={frameOf(frameIndex)} resizeMode="contain" style={styles.frame} />
      {isOpened ? (
        <View style={styles.letter}>
          <CoupleTimeCapsuleMemoBox name={name} date={date} memo={memo} />
        </View>
      ) : (
        <View style={styles.lock}>
          <Picture source={IMAGES.TIME_CAPSULE_LOCK} style={styles.snail} />
          <CoupleTimeCapsuleTimer targetDateString={date} />
        </View>
      )}
    </View>
  );
}

/**
 * The frame is absolute and takes no room, so the margins count from the card's top: the timer
 * starts at 98 + 100 + 16 = 214.
 */
const styles = {
  card: { width: 290, height: 341, alignItems: 'center' },
  frame: { position: 'absolute', width: 290, height: 341 },
  letter: { marginTop: 60 },
  lock: { marginTop: 98, alignItems: 'center', gap: 16 },
  snail: { width: 100, height: 100 },
} as const;
