import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { KinlogCreateKinlogDiaryMutation } from '#/__generated__/KinlogCreateKinlogDiaryMutation.graphql';
import type { KinlogUpdateKinlogDiaryMutation } from '#/__generated__/KinlogUpdateKinlogDiaryMutation.graphql';
import { ANALYTICS, EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useMutation } from '#/app/graphql/useMutation';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { trackInterstitial } from '#/features/ads/trackInterstitial';
import { scheduleUtils } from '#/features/calendar/scheduleUtils';
import { useKinlogSealsQuery } from '#/features/calendar/seals/useKinlogSealsQuery';
import { useWritingFailure } from '#/features/calendar/useWritingFailure';
import { useEntryFailure } from '#/features/kinlog/useEntryFailure';
import {
  kinlogCreateKinlogDiaryMutation,
  kinlogUpdateKinlogDiaryMutation,
} from '#/operations/kinlog/Kinlog';
import {
  kinlogCreateKinlogDiaryUpdater,
  kinlogUpdateKinlogDiaryUpdater,
} from '#/operations/kinlog/kinlogUpdaters';
import { googleAnalytics } from '#/platform/analytics';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { useKinlogInputDiaryStore } from './useKinlogInputDiaryStore';

/** Since the app started. An ad follows the first entry, the third, and so on. */
let savedCount = 0;

const showAdSometimes = () => {
  if (!useGlobalStore.getState().isPremiumCouple && savedCount % 2 === 0) {
    useKinlogInputDiaryStore.getState().showAd?.();
    trackInterstitial({ ad_type: 'stochastic', previous_screen: 'upload_kinlog' });
  }
  savedCount += 1;
};

/** Sends what the steps have gathered, and closes the editor once the server has it. */
export const useDiarySaving = () => {
  const navigation = useNavigation();
  const loadSeals = useKinlogSealsQuery();
  const [create] = useMutation<KinlogCreateKinlogDiaryMutation>(kinlogCreateKinlogDiaryMutation);
  const [update] = useMutation<KinlogUpdateKinlogDiaryMutation>(kinlogUpdateKinlogDiaryMutation);
  const [isSaving, setIsSaving] = useState(false);
  const [isSaved, setIsSaved] = useState(false);

  // A message may have led to another page meanwhile.
  const isInSight = useIsFocused();
  useEffect(() => {
    if (isSaved && isInSight) navigation.getParent()?.goBack();
  }, [isSaved, isInSight, navigation]);

  const writingFailure = useWritingFailure();
  const entryFailure = useEntryFailure();

  const save = async () => {
    Keyboard.dismiss();
    const { form, updateSnackBarKinlogEvents } = useKinlogInputDiaryStore.getState();
    if (isSaving || !form) return;
    const { title, isWithUs, selectedSeal, selectedDates, meta } = form;
    const [scheduleDate] = selectedDates;
    if (!title || !selectedSeal || !scheduleDate) return;

    const onError = (error: Error) => {
      setIsSaving(false);
      const explain =
        meta.formType === 'update' ? entryFailure(meta.updateKinlogId) : writingFailure;
      explain(error);
    };
    setIsSaving(true);
    const seals = await loadSeals().catch(onError);
    if (!seals) return;
    const words = { sealId: scheduleUtils.getSealId(selectedSeal, seals), isWithUs, title };
    const plainDateStrings = selectedDates.map(dateTimeUtils.formatDateToPlainDateString);

    const finish = (activityType: 'submit' | 'update') => {
      const extraDays = selectedDates.length;
      updateSnackBarKinlogEvents({ activityType, extraDays, scheduleDate, scheduleTitle: title });
      showAdSometimes();
      if (activityType === 'submit')
        track(EventKey.KINLOG_DIARY_UPLOAD_SUCCESS, {
          text_length: title.length,
          emotion_info: `basic_${selectedSeal.sealType}`,
          days: plainDateStrings.length,
          date: plainDateStrings.join(','),
          status: isWithUs ? 'Both' : 'onlyMe',
        });
      googleAnalytics.logEvent(ANALYTICS.kinlog_confirm_press);
      setIsSaved(true);
    };
    if (meta.formType === 'update')
      update({
        variables: {
          input: {
            ...words,
            kinlogId: meta.updateKinlogId,
            plainDateString: dateTimeUtils.formatDateToPlainDateString(scheduleDate),
          },
        },
        updater: kinlogUpdateKinlogDiaryUpdater,
        onCompleted: () => finish('update'),
        onError,
      });
    else
      create({
        variables: { input: { ...words, plainDateStrings } },
        cacheConfig: { metadata: { form: meta.id } },
        updater: kinlogCreateKinlogDiaryUpdater,
        onCompleted: () => finish('submit'),
        onError,
      });
  };
  return [save, isSaving] as const;
};
