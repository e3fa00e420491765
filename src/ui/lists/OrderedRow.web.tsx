import { type RefObject, useLayoutEffect } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';

type Props = ViewProps & { ref: RefObject<HostInstance>; index: number };

/**
 * A row that stands in the document where it stands on screen: browsers read in the document's order, to which
 * FlashList adds rows as it needs them.
 */
export function OrderedRow({ ref, index, ...props }: Props) {
  useLayoutEffect(() => {
    const row = ref.current as unknown as HTMLElement;
    const rows = [...(row.parentElement?.children ?? [])] as HTMLElement[];
    const next = rows.find((other) => other !== row && Number(other.dataset.index) > index);
    row.dataset.index = String(index);
    // A row that is moved loses the focus, so those in place stay.
    if (row.nextElementSibling !== (next ?? null))
      row.parentElement?.insertBefore(row, next ?? null);
  }, [ref, index]);
  return <View ref={ref} {...props} />;
}
