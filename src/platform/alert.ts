import { ask, type QuestionButton } from './standIn/dialogs';
import { words } from './standIn/words';

export type AlertButton = QuestionButton;
export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

export const Alert = {
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) {
    ask({
      kind: 'alert',
      title,
      message,
      buttons: buttons?.length ? buttons : [{ text: words.confirm }],
      isCancelable: options?.cancelable ?? false,
      onDismiss: options?.onDismiss,
    });
  },
};
