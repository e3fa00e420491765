import { loadAsync } from 'expo-font';
import type { LanguageCode } from '#/locales/i18n';

/** The Latin letters. What they lack, the phone writes in fonts of its own. */
export const fontsReady: Promise<void> = loadAsync({
  GyeonggiBatangR: require('#/assets/fonts/GyeonggiBatangR.ttf'),
  GyeonggiBatangB: require('#/assets/fonts/GyeonggiBatangB.ttf'),
  NanumJungHagSaeng: require('#/assets/fonts/NanumJungHagSaeng.ttf'),
  MarkMyWords: require('#/assets/fonts/MarkMyWords.ttf'),
  KotraHope: require('#/assets/fonts/KotraHope.ttf'),
  'Mamelon-4-Hi-Regular': require('#/assets/fonts/Mamelon-4-Hi-Regular.ttf'),
  'huninn_abridged-regular': require('#/assets/fonts/huninn_abridged-regular.ttf'),
  Contra: require('#/assets/fonts/Contra.ttf'),
  // The app can be read without them.
}).catch(() => {});

/** All languages share them. */
export const loadFonts = (_language: LanguageCode) => {};
export const useFonts = loadFonts;
