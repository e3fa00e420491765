import { create } from 'zustand';

export type QuestionButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  /** As a destructive one is, whatever its style. */
  isRed?: boolean;
  onPress?: () => void;
};

export type Question = {
  id: number;
  kind: 'alert' | 'actionSheet';
  title?: string;
  message?: string;
  buttons: QuestionButton[];
  /** Whether a press beside it, Escape or the back button closes it without an answer. */
  isCancelable: boolean;
  onDismiss?: () => void;
};

/** Alerts and action sheets, in the order in which they were asked; the first one is shown. */
export const useQuestions = create<{ questions: Question[] }>(() => ({ questions: [] }));

export const isAsking = ({ questions }: { questions: Question[] }) => questions.length > 0;

let lastId = 0;

export const ask = (question: Omit<Question, 'id'>) =>
  useQuestions.setState(({ questions }) => ({
    questions: [...questions, { ...question, id: ++lastId }],
  }));

const close = ({ id }: Question) => {
  const { questions } = useQuestions.getState();
  const rest = questions.filter((question) => question.id !== id);
  useQuestions.setState({ questions: rest });
  return rest.length < questions.length;
};

/** A second press of a question that has its answer does nothing. */
export const answer = (question: Question, button: QuestionButton) => {
  if (close(question)) button.onPress?.();
};

export const dismiss = (question: Question) => {
  const cancel = question.buttons.find((button) => button.style === 'cancel');
  if (cancel) answer(question, cancel);
  else if (question.isCancelable && close(question)) question.onDismiss?.();
};
