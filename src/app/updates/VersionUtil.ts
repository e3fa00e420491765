import { Alert } from '#/platform/alert';
import { openLink } from '#/platform/links';

const numbersOf = (version: string) =>
  version.split('.').map((part) => Number.parseInt(part, 10) || 0);

const checkNewVersion = ({ oldVer, newVer }: { oldVer: string; newVer: string }): boolean => {
  const installed = numbersOf(oldVer);
  for (const [position, required] of numbersOf(newVer).entries()) {
    const own = installed[position] ?? 0;
    if (required !== own) return required > own;
  }
  return false;
};

type UpdateAlert = {
  title: string;
  description: string;
  storeUrl: string;
  /** Without `cancel` it can't be put off. */
  buttonText: { confirm: string; cancel?: string };
};

const showUpdateAlert = ({ title, description, storeUrl, buttonText }: UpdateAlert) => {
  const { confirm, cancel } = buttonText;
  Alert.alert(title, description, [
    ...(cancel ? [{ text: cancel, style: 'destructive' as const }] : []),
    { text: confirm, onPress: () => openLink(storeUrl).catch(() => {}) },
  ]);
};

export const VersionUtil = { checkNewVersion, showUpdateAlert };
