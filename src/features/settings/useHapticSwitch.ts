import * as haptics from '#/platform/haptics';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';

/** `[isOn, toggle]` */
export const useHapticSwitch = () => {
  const [isOff = false, setIsOff] = useStoredBoolean(STORAGE.IS_HAPTIC_OFF);

  const toggle = () => {
    // Straight from the phone, as the app's own haptics are still silent.
    if (isOff) haptics.impactAsync(haptics.ImpactFeedbackStyle.Heavy).catch(() => {});
    setIsOff(!isOff);
  };
  return [!isOff, toggle] as const;
};
