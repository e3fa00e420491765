import type { ItemsQuery } from '#/__generated__/ItemsQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { itemsQuery } from '#/operations/item/Item';
import { ItemListContext } from './ItemListContext';
import { ItemListSkeleton } from './ItemListSkeleton';

type Props = {
  /** Its tab is the chosen one. */
  isFocused: boolean;
};

/** What the couple has used up. */
export function UsedItemStorageOrganizer({ isFocused }: Props) {
  return (
    <SuspenseOrganizer fallback={<ItemListSkeleton />}>
      <LoadedList isFocused={isFocused} />
    </SuspenseOrganizer>
  );
}

function LoadedList({ isFocused }: Props) {
  const items = useLoadedQuery<ItemsQuery>(
    itemsQuery,
    { input: { hasUsed: true } },
    { fetchPolicy: 'store-and-network' },
  );
  return items && <ItemListContext hasUsed itemsQueryRef={items} isFocused={isFocused} />;
}
