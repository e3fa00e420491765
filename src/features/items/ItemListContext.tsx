import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { ItemFragment$data } from '#/__generated__/ItemFragment.graphql';
import type { ItemsPaginationFragment$key } from '#/__generated__/ItemsPaginationFragment.graphql';
import type { ItemsQuery } from '#/__generated__/ItemsQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { itemsPaginationFragment, itemsQuery } from '#/operations/item/Item';
import { EmptyItemList } from './EmptyItemList';
import { ITEM_LIST } from './itemRow';
import { UnusedItemContext } from './UnusedItemContext';
import { UsedItemContext } from './UsedItemContext';

type Props = {
  hasUsed?: boolean;
  itemsQueryRef: PreloadedQuery<ItemsQuery>;
  isFocused: boolean;
  /** Runs for tickets that can be used, with the list that they lie in. */
  onPressItem?: (item: ItemFragment$data, connectionId: string) => void;
};

export function ItemListContext({ hasUsed = false, itemsQueryRef, isFocused, onPressItem }: Props) {
  const { items } = useFragment<ItemsPaginationFragment$key>(
    itemsPaginationFragment,
    usePreloadedQuery<ItemsQuery>(itemsQuery, itemsQueryRef),
  );
  useEffect(() => {
    if (isFocused) track(EventKey.ITEM_INVENTORY_PAGEVIEW);
  }, [isFocused]);

  const nodes = items?.edges.flatMap(({ node }) => node ?? []) ?? [];
  if (!items || !nodes.length) return <EmptyItemList hasUsed={hasUsed} />;
  return (
    <ScrollView role="list" contentContainerStyle={ITEM_LIST}>
      {nodes.map((node) =>
        hasUsed ? (
          <UsedItemContext key={node.id} itemFragmentRef={node} />
        ) : (
          <UnusedItemContext
            key={node.id}
            itemFragmentRef={node}
            onPress={(item) => onPressItem?.(item, items.__id)}
          />
        ),
      )}
    </ScrollView>
  );
}
