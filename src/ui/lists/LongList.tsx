import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { OrderedRow } from './OrderedRow';
import { PullControl } from './PullControl';

type Props<Item> = Omit<FlashListProps<Item>, 'onRefresh' | 'refreshControl' | 'style'> & {
  ref?: Ref<FlashListRef<Item>>;
  /** Lets the list be pulled: asks the server, while the rows stay in sight. */
  onPull?: () => Promise<unknown>;
};

/** Rows that have changed unseen are measured first, and until then the list is too short to stand where it stood. */
const forSomeFrames = (act: () => void, frames = 10) =>
  requestAnimationFrame(() => {
    act();
    if (frames > 1) forSomeFrames(act, frames - 1);
  });

/**
 * Draws the rows in sight, however many there are. Once the page above it closes, it stands where it stood: the
 * browser hides a covered page, and FlashList would begin anew.
 */
export function LongList<Item>({ ref, onPull, refreshing = false, ...props }: Props<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>);

  const [isAsking, setIsAsking] = useState(false);
  const pull = async () => {
    if (isAsking || refreshing) return;
    setIsAsking(true);
    await onPull?.().finally(() => setIsAsking(false));
  };

  const offset = useRef(0);
  const isHidden = useRef(false);
  return (
    <View
      style={styles.list}
      onLayout={({ nativeEvent }) => {
        const wasHidden = isHidden.current;
        isHidden.current = nativeEvent.layout.height === 0;
        if (!wasHidden || isHidden.current) return;
        const place = offset.current;
        forSomeFrames(() => list.current?.scrollToOffset({ offset: place, animated: false }));
      }}
    >
      <FlashList
        {...props}
        ref={list}
        CellRendererComponent={OrderedRow}
        onScroll={(event) => {
          if (!isHidden.current) offset.current = event.nativeEvent.contentOffset.y;
          props.onScroll?.(event);
        }}
        refreshControl={
          onPull && <PullControl refreshing={isAsking || Boolean(refreshing)} onRefresh={pull} />
        }
      />
    </View>
  );
}

const styles = { list: { flex: 1 } } as const;
