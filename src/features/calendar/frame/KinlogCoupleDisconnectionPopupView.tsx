import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { toHome } from '#/app/routes/stackActions';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { PopupView } from '#/ui/popups/PopupView';

/** Kinlog belongs to two. */
export function KinlogCoupleDisconnectionPopupView({ visible }: { visible: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <PopupView visible={visible} label={t('kinlog.requirementTitle')} style={styles.veil}>
      <ConfirmPopupBox
        title={t('kinlog.requirementTitle')}
        description={t('kinlog.requirementDesc')}
        buttonText={t('common.back')}
        onPressConfirm={() => navigation.dispatch(toHome)}
      />
    </PopupView>
  );
}

const styles = { veil: { backgroundColor: 'rgba(169, 169, 169, 0.3)' } };
