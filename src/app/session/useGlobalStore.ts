import { defaultLanguage, type LanguageCode } from '#/locales/i18n';
import { createUserStore } from './createUserStore';

type GlobalStore = {
  /** The couple's language. */
  coupleLocale: LanguageCode;
  /** yyyyMMdd */
  coupleStartDate: string | undefined;
  isPremiumCouple: boolean;
  setCoupleLocale: (coupleLocale: LanguageCode) => void;
  setCoupleStartDate: (coupleStartDate: string | undefined) => void;
  setIsPremiumCouple: (isPremiumCouple: unknown) => void;
};

/** What most screens ask about the signed-in couple. The session start fills it. */
export const useGlobalStore = createUserStore<GlobalStore>((set) => ({
  coupleLocale: defaultLanguage,
  coupleStartDate: undefined,
  isPremiumCouple: false,
  setCoupleLocale: (coupleLocale) => set({ coupleLocale }),
  setCoupleStartDate: (coupleStartDate) => set({ coupleStartDate }),
  setIsPremiumCouple: (isPremiumCouple) => set({ isPremiumCouple: Boolean(isPremiumCouple) }),
}));
