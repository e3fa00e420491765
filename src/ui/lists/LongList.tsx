import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useState } from 'react';
import { OrderedRow } from './OrderedRow';
import { PullControl } from './PullControl';

type Props<Item> = Omit<FlashListProps<Item>, 'onRefresh' | 'refreshControl' | 'style'> & {
  ref?: Ref<FlashListRef<Item>>;
  /** Lets the list be pulled: asks the server, while the rows stay in sight. */
  onPull?: () => Promise<unknown>;
};

/** Draws the rows in sight, however many there are. */
export function LongList<Item>({ onPull, refreshing = false, ...props }: Props<Item>) {
  const [isAsking, setIsAsking] = useState(false);
  const pull = async () => {
    if (isAsking || refreshing) return;
    setIsAsking(true);
    await onPull?.().finally(() => setIsAsking(false));
  };

  return (
    <FlashList
      {...props}
      CellRendererComponent={OrderedRow}
      refreshControl={
        onPull && <PullControl refreshing={isAsking || Boolean(refreshing)} onRefresh={pull} />
      }
    />
  );
}
