import { createUserStore } from '#/app/session/createUserStore';

type QnaStore = {
  translatedQuestionMapper: Record<string, string>;
  isTranslatedMapper: Record<string, boolean>;
  setTranslatedQuestion: (translation: { id: string; question: string }) => void;
  setIsTranslated: (choice: { id: string; isTranslated: boolean }) => void;
};

/** Translated titles by question, kept as long as the session runs: one request serves every box. */
export const useQnaStore = createUserStore<QnaStore>((set) => ({
  translatedQuestionMapper: {},
  isTranslatedMapper: {},
  setTranslatedQuestion: ({ id, question }) =>
    set(({ translatedQuestionMapper }) => ({
      translatedQuestionMapper: { ...translatedQuestionMapper, [id]: question },
    })),
  setIsTranslated: ({ id, isTranslated }) =>
    set(({ isTranslatedMapper }) => ({
      isTranslatedMapper: { ...isTranslatedMapper, [id]: isTranslated },
    })),
}));
