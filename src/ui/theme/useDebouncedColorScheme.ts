import { useColorScheme } from 'react-native';
import { useSettled } from '#/ui/hooks/useSettled';

/** The system's colour scheme, once it has stayed the same for a while. */
export const useDebouncedColorScheme = (delay = 300) => useSettled(useColorScheme(), delay);
