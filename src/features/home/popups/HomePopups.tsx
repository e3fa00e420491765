import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '../../../__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery$data } from '../../../__generated__/CoupleQuery.graphql';
import { coupleInfoFragment } from '../../../operations/couple/Couple';
import { FallbackAdPopupBox } from '../../ads/FallbackAdPopupBox';
import { MemoModal } from '../../memos/MemoModal';
import { RewardAdPortalOrganizer } from '../../rewards/RewardAdPortalOrganizer';
import { NUDGE_AD_PROPERTIES } from '../useNudge';
import { PetInteractionTutorial } from './PetInteractionTutorial';
import { UnaskedPopups, type UnaskedPopupsProps } from './UnaskedPopups';
import { WelcomePebbles } from './WelcomePebbles';

/** What a press at home can lay over the page, one at a time. */
export type HomePopup = 'welcomePebbles' | 'dailyPebbles' | 'memo' | 'petTutorial' | 'nudgeAd';

type Props = UnaskedPopupsProps & {
  open?: HomePopup;
  onClose: () => void;
  couple: NonNullable<CoupleQuery$data['couple']>;
  refetch: () => void;
};

export function HomePopups({ open, onClose, couple, refetch, ...unasked }: Props) {
  const info = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  return (
    <>
      <WelcomePebbles
        isVisible={open === 'welcomePebbles'}
        onClose={onClose}
        couple={info}
        refetch={refetch}
      />
      <RewardAdPortalOrganizer
        isOpen={open === 'dailyPebbles'}
        onEndGetRewardProcess={() => {
          onClose();
          refetch();
        }}
      />
      {couple.activeMemo && (
        <MemoModal fragmentKey={couple.activeMemo} isVisible={open === 'memo'} onClose={onClose} />
      )}
      <PetInteractionTutorial isVisible={open === 'petTutorial'} onClose={onClose} />
      <FallbackAdPopupBox
        isVisible={open === 'nudgeAd'}
        onPressRewardedCallback={onClose}
        properties={NUDGE_AD_PROPERTIES}
      />
      <UnaskedPopups {...unasked} />
    </>
  );
}
