/*
 * Shows the couple code in a settings row and copies it on press.
 */
import { useTranslation } from 'react-i18next';
import { clipboard } from '#/platform/clipboard';
import { showSnackbar } from '#/platform/snackbar';
import { SettingListItem } from '#/ui/rows/SettingListItem';

type Props = {
  code: string | null | undefined;
  /** Shown where there is none. */
  missing?: string;
};

/** A press copies the code. */
export function CoupleCodeRow({ code, missing }: Props) {
  const { t } = useTranslation();
  const copy = async () => {
    // Without a code the row still takes presses, but the missing text is never copied.
    if (!code) return;
    // Awaited so that the snackbar does not announce a copy that failed.
    await clipboard.copy(code);
    showSnackbar({ text: t('snackbar.coupleCodeCopyBody') });
  };
  return (
    <SettingListItem title={t('couple.coupleCode')} description={code ?? missing} onPress={copy} />
  );
}
