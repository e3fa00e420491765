import type { ReactElement } from 'react';
import { LongList } from '#/ui/lists/LongList';

type Props<Item> = {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
};

/** Four things to a row, however many there are. */
export function ObjetGrid<Item>({ data, renderItem }: Props<Item>) {
  return (
    <LongList
      data={data}
      numColumns={4}
      bounces={false}
      showsVerticalScrollIndicator={false}
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => renderItem(item, index)}
    />
  );
}

// The shop's button covers the end.
const styles = { content: { paddingTop: 15, paddingBottom: 80 } } as const;
