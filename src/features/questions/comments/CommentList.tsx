import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { OrderedRow } from '#/ui/lists/OrderedRow';
import { ChatListItem, type Comment } from './ChatListItem';
import { EmptyCommentsSection } from './EmptyCommentsSection';

type Props = {
  ref: Ref<FlashListRef<Comment>>;
  /** Oldest first. */
  comments: readonly Comment[];
  partnerName: string;
  onReachOldest: () => void;
  onLongPress: (comment: Comment) => void;
};

/** The talk grows up from its newest end. */
export function CommentList({ ref, comments, partnerName, onReachOldest, onLongPress }: Props) {
  if (!comments.length) return <EmptyCommentsSection />;
  return (
    <FlashList
      ref={ref}
      data={comments}
      CellRendererComponent={OrderedRow}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ChatListItem comment={item} partnerName={partnerName} onLongPress={onLongPress} />
      )}
      // With less drawn ahead, rows jump when older ones join.
      drawDistance={1000}
      onStartReachedThreshold={2}
      onStartReached={onReachOldest}
      maintainVisibleContentPosition={{
        startRenderingFromBottom: true,
        autoscrollToBottomThreshold: 0.2,
      }}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = {
  // The list plans for rows a point lower than some are, and a scroll bar would show for that point.
  content: { paddingTop: 16, overflow: 'hidden' },
} as const;
