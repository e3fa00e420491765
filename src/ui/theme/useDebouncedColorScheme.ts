import { useEffect, useState } from 'react';
import { useColorScheme } from 'react-native';

/** The system's colour scheme, once it has stayed the same for a while. */
export const useDebouncedColorScheme = (delay = 300) => {
  const scheme = useColorScheme();
  const [settled, setSettled] = useState(scheme);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(scheme), delay);
    return () => clearTimeout(timer);
  }, [scheme, delay]);
  return settled;
};
