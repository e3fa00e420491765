import { useTranslation } from 'react-i18next';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { PopupView } from '#/ui/popups/PopupView';

type Props = { visible: boolean; onPressConfirm: () => void };

/** Kinlog belongs to two. */
export function KinlogCoupleDisconnectionPopupView({ visible, onPressConfirm }: Props) {
  const { t } = useTranslation();
  return (
    <PopupView visible={visible} label={t('kinlog.requirementTitle')} style={styles.veil}>
      <ConfirmPopupBox
        title={t('kinlog.requirementTitle')}
        description={t('kinlog.requirementDesc')}
        buttonText={t('common.back')}
        onPressConfirm={onPressConfirm}
      />
    </PopupView>
  );
}

const styles = { veil: { backgroundColor: 'rgba(169, 169, 169, 0.3)' } };
