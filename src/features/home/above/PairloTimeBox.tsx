import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CouplePairloTimeFragment$key } from '#/__generated__/CouplePairloTimeFragment.graphql';
import { homeStatusRules } from '#/features/home/homeStatusRules';
import { couplePairloTimeFragment } from '#/operations/couple/Couple';
import type { AnswerStatus } from '#/operations/qna/questionModel';
import { ICONS } from '#/ui/pictures/icons';
import { CountDown } from './CountDown';

type Props = {
  qnaAnswerStatus: AnswerStatus;
  fragmentKey: CouplePairloTimeFragment$key;
  isNextQnaCreatable: boolean;
  /** The moment of the next question has come. */
  onEnd?: () => void;
};

/** The time to the next question, once both have answered the last one. */
export function PairloTimeBox({ fragmentKey, onEnd, ...question }: Props) {
  const { status, pairloTime } = useFragment(couplePairloTimeFragment, fragmentKey);
  const next = homeStatusRules.pairloTime({
    ...question,
    pairloTime,
    isCoupleConnected: status === 'CONNECTED',
  }).pairloTime;
  // Empty, it still keeps its place in the row.
  return next ? <CountDown baseTime={next} icon={ICONS.LETTER} onEnd={onEnd} /> : <View />;
}
