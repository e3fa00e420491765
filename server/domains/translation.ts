/*
 * Gives a question's title in a requested language, or the English title marked with the language
 * code where that language is not among the known ones.
 */
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import { languages } from './caller.ts';
import { questionOf, titleIn } from './questions.ts';

export const resolvers = {
  Query: {
    translateQuestion(_, { input }: Input<{ qnaId: string; userLocale: string }>, context) {
      const question = questionOf(context, input.qnaId);
      const { userLocale } = input;
      // Checks the form alone: 2 to 8 small letters, so "pt-BR" is refused.
      if (!/^[a-z]{2,8}$/.test(userLocale)) {
        throw new Refusal('This language is unknown.', 'QA0002');
      }
      const language = languages.find((known) => known === userLocale);
      return language ? titleIn(question, language) : `[${userLocale}] ${titleIn(question, 'en')}`;
    },
  },
} satisfies Resolvers;
