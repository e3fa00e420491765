import { useTranslation } from 'react-i18next';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { PartingTemplate } from './PartingTemplate';

const tellDeletion = () => track(EventKey.ACCOUNT_DELETE_SUCCESS);

/** Deletes the account. */
export function WithdrawalPage() {
  const { t } = useTranslation();
  return (
    <PartingTemplate
      headerTitle={t('sp0708.navTitle')}
      question={t('sp0708.title')}
      text={t('sp0708.description')}
      textVariant="body2Regular"
      buttonTitle={t('sp0708.button')}
      buttonWidth={150}
      alert={{ title: t('sp0708.alertTitle'), message: t('sp0708.alertBody') }}
      enterEvent={EventKey.ACCOUNT_DELETE_ENTER}
      onParted={tellDeletion}
    />
  );
}
