import { ask } from './standIn/dialogs';

export type ActionSheetOptions = {
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
  title?: string;
  message?: string;
};

/** A sheet that is closed without a choice answers with its cancel button's index, where it has one. */
export const showActionSheet = (
  { options, cancelButtonIndex, destructiveButtonIndex, title, message }: ActionSheetOptions,
  onChoose: (index: number) => void,
) =>
  ask({
    kind: 'actionSheet',
    title,
    message,
    buttons: options.map((text, index) => ({
      text,
      style: index === cancelButtonIndex ? 'cancel' : 'default',
      isRed: index === destructiveButtonIndex,
      onPress: () => onChoose(index),
    })),
    isCancelable: true,
  });
