/*
 * Lets the user change their birthday on the shared date page, starting from the day in the
 * route's params. The confirmed day is saved as the profile's `birth` field and nothing else is
 * sent.
 */
import { useTranslation } from 'react-i18next';
import { EventKey } from '#/app/analytics/eventNames';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { DateEditPage } from './DateEditPage';
import { useProfileUpdate } from './useProfileUpdate';

export function UserBirthEditPage() {
  const { t } = useTranslation();
  const params = usePageParams(ScreenName.USER_BIRTH_EDIT_PAGE);
  const [save, isSaving] = useProfileUpdate(EventKey.BIRTH_DATE_SET_SUCCESS);
  return (
    <DateEditPage
      title={t('sp0203.title')}
      day={params?.date}
      onConfirm={(birth) => save({ birth })}
      isSaving={isSaving}
    />
  );
}
