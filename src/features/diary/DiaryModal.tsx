import { useFragment } from 'react-relay';
import type { CoupleDiaryFragment$key } from '#/__generated__/CoupleDiaryFragment.graphql';
import { coupleDiaryFragment } from '#/operations/coupleDiary/CoupleDiary';
import { PopupModal } from '#/ui/popups/PopupModal';
import { DiaryCard } from './card/DiaryCard';
import { usePageStory } from './usePageStory';

type Props = { fragmentKey: CoupleDiaryFragment$key; isVisible: boolean; onClose: () => void };

/** The page from the wall, large enough to read. */
export function DiaryModal({ fragmentKey, isVisible, onClose }: Props) {
  const page = useFragment(coupleDiaryFragment, fragmentKey);
  const story = usePageStory(page);
  return (
    <PopupModal
      visible={isVisible}
      label={story.title}
      duration={isVisible ? 300 : 400}
      onBack={onClose}
      closesBeside
    >
      <DiaryCard key={page.id} itemCount={page.level} {...story} isWatchMode withoutBackground />
    </PopupModal>
  );
}
