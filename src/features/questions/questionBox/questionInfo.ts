type Question = {
  title?: string | null;
  generatedAt?: string | null;
  /** Stands in where the server doesn't know when the question was issued. */
  createdAt: string;
  questionNumber: number;
  isBookmarked: boolean;
};

export const createQuestionInfo = ({
  title,
  generatedAt,
  createdAt,
  questionNumber,
  isBookmarked,
}: Question) => ({
  title: title || '-',
  date: new Date(generatedAt ?? createdAt),
  questionNumber,
  isBookmarked,
});
export type QuestionInfo = ReturnType<typeof createQuestionInfo>;
