/*
 * Gathers the popups of the home page in one place. The parent holds a single value, open, and
 * each popup that a press can open compares it with its own name, so two of them can't show at
 * once; onClose is expected to clear it. The popups that come by themselves are outside that rule
 * and get their props passed through untouched.
 */
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { JoinLater } from '#/app/routes/JoinLater';
import { FallbackAdPopupBox } from '#/features/ads/FallbackAdPopupBox';
import { withStory } from '#/features/diary/withStory';
import { DormantUnlockModal } from '#/features/dormant/DormantUnlockModal';
import { NUDGE_AD_PROPERTIES } from '#/features/home/useNudge';
import { MemoModal } from '#/features/memos/MemoModal';
import { RewardAdPortalOrganizer } from '#/features/rewards/RewardAdPortalOrganizer';
import { PetInteractionTutorial } from './PetInteractionTutorial';
import { UnaskedPopups, type UnaskedPopupsProps } from './UnaskedPopups';
import { WelcomePebbles } from './WelcomePebbles';

/** What a press at home can lay over the page, one at a time. */
export type HomePopup =
  'welcomePebbles' | 'dailyPebbles' | 'diary' | 'memo' | 'petTutorial' | 'wakePet' | 'nudgeAd';

type Props = UnaskedPopupsProps & {
  open?: HomePopup;
  onClose: () => void;
  couple: NonNullable<CoupleQuery$data['couple']>;
  pet: PetInfoFragment$key;
  /** Does what there is to do next, once the pet is awake. */
  onWake: () => void;
  /**
   * Called after the daily pebbles have been dealt with, and handed to the welcome pebbles, so
   * that the page can show what the server now holds.
   */
  refetch: () => void;
};

/**
 * The dynamic import keeps the diary's code out of the home page's first load. The loader stands
 * at module level so that it remains the same function from render to render.
 */
const loadDiaryModal = withStory(
  async () => (await import('#/features/diary/DiaryModal')).DiaryModal,
);

export function HomePopups({ open, onClose, couple, pet, onWake, refetch, ...unasked }: Props) {
  // The order matters: closing comes first because onWake goes on to the next thing to do, and if
  // that opens another popup, a later onClose would shut it again. The dormancy is settled in
  // between, before that next step begins.
  const wake = () => {
    onClose();
    unasked.dormancy.handleUnlockCompletion();
    onWake();
  };
  // Most popups stay mounted and are merely switched by their flag. The diary and the memo need a
  // fragment, so without an active one nothing is drawn even while open names them.
  return (
    <>
      <WelcomePebbles isVisible={open === 'welcomePebbles'} onClose={onClose} refetch={refetch} />
      <RewardAdPortalOrganizer
        isOpen={open === 'dailyPebbles'}
        onEndGetRewardProcess={() => {
          onClose();
          refetch();
        }}
      />
      {couple.activeDiary && (
        <JoinLater
          load={loadDiaryModal}
          props={{ fragmentKey: couple.activeDiary, isVisible: open === 'diary', onClose }}
        />
      )}
      {couple.activeMemo && (
        <MemoModal fragmentKey={couple.activeMemo} isVisible={open === 'memo'} onClose={onClose} />
      )}
      <PetInteractionTutorial isVisible={open === 'petTutorial'} onClose={onClose} />
      <DormantUnlockModal petFragmentKey={pet} isVisible={open === 'wakePet'} onPress={wake} />
      <FallbackAdPopupBox
        isVisible={open === 'nudgeAd'}
        onPressRewardedCallback={onClose}
        properties={NUDGE_AD_PROPERTIES}
      />
      <UnaskedPopups {...unasked} />
    </>
  );
}
