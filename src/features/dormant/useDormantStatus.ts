/*
 * Decides whether the pet is dormant, whether its tutorial is due and whether the partner's waking
 * has still to be followed here. The date rule itself comes from getDormantStatus; this hook lays
 * the couple's own actions over it. Three stored flags outlive the screen, while wokenAfter is
 * plain component state. News of the questions clears the reminder, and handleUnlockCompletion
 * closes a waking by resetting the flags and recording it.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useToday } from '#/app/hooks/useToday';
import { dormantTriggerService } from '#/app/notifications/dormantTriggerService';
import type { AnswerStatus } from '#/operations/qna/questionModel';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import { type DormantStatus, getDormantStatus } from './getDormantStatus';

type Options = {
  isDormantFeatureAvailable: boolean;
  isDormantTutorialAvailable: boolean;
  qnaAnswerStatus: AnswerStatus;
  lastQnaGenerateDateString: string;
  isNewQuestionAvailable: boolean;
};

/**
 * Has no dormantDelay, so a completion reported in this state is tracked with 0 days.
 */
const AWAKE: DormantStatus = { isPetDormant: false };

/** Whether the pet has turned to stone, and what the couple can do about it. */
export const useDormantStatus = ({
  isDormantFeatureAvailable,
  isDormantTutorialAvailable,
  qnaAnswerStatus,
  lastQnaGenerateDateString,
  isNewQuestionAvailable,
}: Options) => {
  const { t } = useTranslation();
  const [isExplained, setIsExplained] = useStoredBoolean(STORAGE.IS_DORMANT_TUTORIAL_PRESSED);
  const [isReminded, setIsReminded] = useStoredBoolean(STORAGE.IS_DORMANT_SILENT_ENABLED);
  const [hasPartnerPressed, setHasPartnerPressed] = useStoredBoolean(
    STORAGE.IS_DORMANT_UNLOCK_PARTNER_PRESS,
  );
  // Once woken, it is no stone again while its question is still on the way.
  const [wokenAfter, setWokenAfter] = useState<string>();
  const today = useToday();
  // The woken mark is the date string of the question that the pet had slept on, not a yes or no.
  // While that string stays the same the pet is awake; as soon as another arrives the mark no
  // longer matches, and the days are counted again.
  const dormantStatus =
    isDormantFeatureAvailable && wokenAfter !== lastQnaGenerateDateString
      ? getDormantStatus({ today, lastQnaGenerateDateString, isNewQuestionAvailable })
      : AWAKE;

  // biome-ignore lint/correctness/useExhaustiveDependencies: news of the questions make the reminder needless.
  useEffect(() => {
    // Runs on mount and whenever one of the values below changes, explaining the stone included.
    // With the feature off, the stored reminder is left as it is.
    dormantTriggerService.removeDormantTrigger();
    if (isDormantFeatureAvailable) setIsReminded(false);
  }, [
    isDormantFeatureAvailable,
    isDormantTutorialAvailable,
    qnaAnswerStatus,
    lastQnaGenerateDateString,
    isNewQuestionAvailable,
    isExplained,
  ]);

  return {
    dormantStatus,
    isDormantTutorialVisible:
      isDormantTutorialAvailable && dormantStatus.isPetDormant && !isExplained,
    /** The partner has woken the pet since this phone told of the stone. */
    isUnlockRequired: Boolean(isDormantFeatureAvailable && isReminded && hasPartnerPressed),
    handleDormantTutorialPress: () => setIsExplained(true),
    handleUnlockCompletion() {
      // Only a pet that is dormant here leaves a mark; a completion for an awake one just clears
      // the flags. The tracked delay below still belongs to this render, so setting the mark first
      // does not turn it into 0.
      if (dormantStatus.isPetDormant) setWokenAfter(lastQnaGenerateDateString);
      setHasPartnerPressed(false);
      setIsReminded(false);
      track(EventKey.DORMANT_UNLOCK_SUCCESS, { days_no_new_qna: dormantStatus.dormantDelay ?? 0 });
    },
    dormantDescriptions: [
      t('dormant.description1'),
      t('dormant.description2'),
      t('dormant.description3'),
    ],
  };
};

export type Dormancy = ReturnType<typeof useDormantStatus>;
