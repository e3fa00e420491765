/*
 * Lets the user change the day the couple began, using the shared date page. The saved day goes to
 * the server first and into the global store after its answer, so nothing has to be undone when
 * saving fails.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { CoupleUpdateMutation } from '#/__generated__/CoupleUpdateMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { coupleUpdateMutation } from '#/operations/couple/Couple';
import { DateEditPage } from './DateEditPage';

export function CoupleStartDateEditPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The day from the route counts only while the store has none.
  const params = usePageParams(ScreenName.COUPLE_START_DATE_EDIT_PAGE);
  // The partner may change it, too.
  const { coupleStartDate = params?.date, setCoupleStartDate } = useGlobalStore();
  const [updateCouple, isSaving] = useMutation<CoupleUpdateMutation>(coupleUpdateMutation);

  const save = (startDate: string) =>
    updateCouple({
      variables: { input: { startDate } },
      onCompleted({ updateCouple: couple }) {
        track(EventKey.COUPLE_ANNIVERSARY_SET_SUCCESS);
        // Takes the day the server returns, not the one sent. A null becomes undefined, as a
        // default in destructuring steps in for undefined only.
        setCoupleStartDate(couple?.startDate ?? undefined);
        // The user may have left while saving, and going back then would close some other page.
        if (navigation.isFocused()) navigation.goBack();
      },
      onError: explainFailure(),
    });
  return (
    <DateEditPage
      title={t('sp0203.editDDayTitle')}
      day={coupleStartDate}
      onConfirm={save}
      isSaving={isSaving}
    />
  );
}
