import { create } from 'zustand';
import { defaultLanguage, type LanguageCode } from '#/locales/i18n';

type Couple = {
  /** The couple's language. */
  coupleLocale: LanguageCode;
  /** yyyyMMdd */
  coupleStartDate: string | undefined;
  isPremiumCouple: boolean;
};

type GlobalStore = Couple & {
  setCoupleLocale: (coupleLocale: LanguageCode) => void;
  setCoupleStartDate: (coupleStartDate: string | undefined) => void;
  setIsPremiumCouple: (isPremiumCouple: unknown) => void;
  reset: () => void;
};

const nobody: Couple = {
  coupleLocale: defaultLanguage,
  coupleStartDate: undefined,
  isPremiumCouple: false,
};

/** What most screens ask about the signed-in couple. The session start fills it. */
export const useGlobalStore = create<GlobalStore>()((set) => ({
  ...nobody,
  setCoupleLocale: (coupleLocale) => set({ coupleLocale }),
  setCoupleStartDate: (coupleStartDate) => set({ coupleStartDate }),
  setIsPremiumCouple: (isPremiumCouple) => set({ isPremiumCouple: Boolean(isPremiumCouple) }),
  reset: () => set(nobody),
}));
