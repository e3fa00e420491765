import type { RefObject } from 'react';
import type { TextInputInstance } from 'react-native';

/** On phones a field grows with its text by itself. */
export const useGrowth = (_field: RefObject<TextInputInstance | null>, _text: string) => {};
