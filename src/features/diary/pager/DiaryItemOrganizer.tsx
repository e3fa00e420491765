/*
 * Shows one slot of the diary, and for an owned page also the buttons to share it or to hang it up
 * and take it down. A slot that is not owned ends at a blank level 0 leaf. An owned one goes to
 * OwnedPage, which looks up its story, draws the leaf and ties the two buttons to a screen capture
 * and a pair of mutations. Sharing and both mutations feed one busy flag, so neither button can be
 * pressed while work is under way.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ViewInstance } from 'react-native';
import type { CoupleDiarySetActiveMutation } from '#/__generated__/CoupleDiarySetActiveMutation.graphql';
import type { CoupleDiaryUnsetActiveMutation } from '#/__generated__/CoupleDiaryUnsetActiveMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { useCaptureAndShare } from '#/app/hooks/useCaptureAndShare';
import { DiaryLeaf } from '#/features/diary/card/DiaryLeaf';
import type { DiarySlotData } from '#/features/diary/DiaryUtil';
import { describePage } from '#/features/diary/describePage';
import { usePageStory } from '#/features/diary/usePageStory';
import {
  coupleDiarySetActiveMutation,
  coupleDiaryUnsetActiveMutation,
} from '#/operations/coupleDiary/CoupleDiary';
import { coupleSetActiveDiaryUpdater } from '#/operations/coupleDiary/coupleSetActiveDiaryUpdater';
import { coupleUnsetActiveDiaryUpdater } from '#/operations/coupleDiary/coupleUnsetActiveDiaryUpdater';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { LoadingView } from '#/ui/loading/LoadingView';

/**
 * The slots whose hasOwned is true; the check in DiaryItemOrganizer narrows to this type, so the
 * code below can read id, level and isActive without testing again.
 */
type OwnedSlot = Extract<DiarySlotData, { hasOwned: true }>;

/** One place of the diary, with what can be done with its page. */
export const DiaryItemOrganizer = ({ data }: { data: DiarySlotData }) =>
  data.hasOwned ? <OwnedPage page={data} /> : <DiaryLeaf level={0} isWatchMode />;

/**
 * Kept apart from DiaryItemOrganizer so that the hooks for story, capture and mutations run for
 * owned pages alone, and not behind a condition within one component.
 */
function OwnedPage({ page }: { page: OwnedSlot }) {
  const { t } = useTranslation();
  const story = usePageStory(page);
  // Shared by the leaf and the capture hook: the view that DiaryLeaf puts here is the one that
  // gets captured, so the ref has to stay on the leaf.
  const leaf = useRef<ViewInstance>(null);
  const [isSharing, { captureAndShare }] = useCaptureAndShare(leaf, { title: story.title }, 'jpg');
  const [show, isShowing] = useMutation<CoupleDiarySetActiveMutation>(coupleDiarySetActiveMutation);
  const [hide, isHiding] = useMutation<CoupleDiaryUnsetActiveMutation>(
    coupleDiaryUnsetActiveMutation,
  );
  const isBusy = isSharing || isShowing || isHiding;

  const handlePressShare = () => {
    captureAndShare();
    track(EventKey.PETDIARY_SHARE_CLICK, describePage(page));
  };
  const handlePressRightButton = () => {
    const change = { variables: { id: page.id }, onError: explainFailure() };
    // An active page is taken down and an inactive one is set active. Each mutation needs its own
    // store updater, while the id and the error handler are common to both.
    if (page.isActive) hide({ ...change, updater: coupleUnsetActiveDiaryUpdater });
    else show({ ...change, updater: coupleSetActiveDiaryUpdater });
  };

  // The loading view covers the two mutations only; while sharing runs, the buttons are merely
  // disabled.
  return (
    <>
      <DiaryLeaf
        ref={leaf}
        level={page.level}
        story={story}
        isWatchMode
        buttons={
          <ButtonPair
            left={{ title: t('sp1203.buttonLeft'), onPress: handlePressShare, disabled: isBusy }}
            right={{
              title: t(page.isActive ? 'sp1203.buttonRightClear' : 'sp1203.buttonRightSet'),
              onPress: handlePressRightButton,
              disabled: isBusy,
            }}
          />
        }
      />
      <LoadingView visible={isShowing || isHiding} />
    </>
  );
}
