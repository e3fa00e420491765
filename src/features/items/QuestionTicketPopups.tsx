import { useTranslation } from 'react-i18next';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { PopupBoxBasic } from '#/ui/popups/PopupBoxBasic';
import { PopupModal } from '#/ui/popups/PopupModal';

export type QuestionTicketStep = 'confirm' | 'refused' | 'done';

type Props = { step?: QuestionTicketStep; onClose: () => void; onConfirm: () => void };

/** Asks before a ticket opens a question, or says why it can't, and tells when the question is there. */
export function QuestionTicketPopups({ step, onClose, onConfirm }: Props) {
  const { t } = useTranslation();
  const title = t('item.questionPopupTitle');
  return (
    <>
      <PopupModal visible={step === 'confirm'} label={title}>
        <PopupBoxBasic
          title={title}
          description={t('item.questionPopupBodyNormal')}
          leftButtonTitle={t('common.cancel')}
          onPressLeft={onClose}
          rightButtonText={t('common.confirm')}
          onPressRight={onConfirm}
        />
      </PopupModal>
      <PopupModal visible={step === 'refused'} label={title}>
        <PopupBoxBasic
          title={title}
          description={t('item.questionPopupBodyError')}
          leftButtonTitle={t('common.cancel')}
          onPressLeft={onClose}
          rightButtonText={t('item.impossible')}
          disabledRightButton
        />
      </PopupModal>
      <PopupModal visible={step === 'done'} label={t('item.questionResultPopupTitle')}>
        <ConfirmPopupBox
          title={t('item.questionResultPopupTitle')}
          description={t('item.questionResultPopupBody')}
          onPressConfirm={onClose}
        />
      </PopupModal>
    </>
  );
}
