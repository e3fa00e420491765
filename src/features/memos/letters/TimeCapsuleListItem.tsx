/*
 * Draws one letter of the grid as a small envelope that reports its id when pressed. The envelope
 * is laid out at full size and shrunk by a transform, with useColumnFit supplying the factor for
 * the column.
 */
import { View } from 'react-native';
import { useColumnFit } from '#/features/memos/useColumnFit';
import { getNickname } from '#/operations/couple/partners';
import { Touchable } from '#/ui/buttons/Touchable';
import { Picture } from '#/ui/views/Picture';
import { CoupleTimeCapsuleMemoBox } from './CoupleTimeCapsuleMemoBox';
import { frameOf } from './frameOf';
import type { Letter } from './useLetters';

type Props = { data: Letter; onPress?: (id: string) => void };

export function TimeCapsuleListItem({ data, onPress }: Props) {
  const { id, backgroundImage, writer, openAt, text } = data;
  const fit = useColumnFit();
  // A transform does not change the layout, so the cell needs a height of its own. With a fit of 1
  // the envelope's 340 are drawn 340 * 0.6 = 204 high, within a cell of 210.
  return (
    <View style={[styles.cell, { height: 210 * fit }]}>
      <Touchable
        onPress={() => onPress?.(id)}
        style={[styles.envelope, { transform: [{ scale: 0.6 * fit }] }]}
      >
        <Picture source={frameOf(backgroundImage)} resizeMode="contain" style={styles.frame} />
        <CoupleTimeCapsuleMemoBox name={getNickname(writer)} date={openAt} memo={text} />
      </Touchable>
    </View>
  );
}

/**
 * Two cells of 50% make up a row of the wrapping grid.
 */
const styles = {
  cell: { width: '50%', alignItems: 'center', justifyContent: 'center' },
  envelope: {
    width: 296,
    height: 340,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  frame: { position: 'absolute', width: 296, height: 340 },
} as const;
