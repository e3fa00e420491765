import { Fragment } from 'react';
import { QuestionBox } from './DialogBox';
import { useQuestions } from './dialogs';
import { useLayers } from './layers';
import { Notices } from './Notices';

/** Draws what the phone shows above the app: alerts, action sheets, notifications, ads, sign-in. */
export function PhoneHost() {
  const layers = useLayers((state) => state.layers);
  const question = useQuestions((state) => state.questions[0]);
  return (
    <>
      {layers.map(({ id, draw, close }) => (
        <Fragment key={id}>{draw(close)}</Fragment>
      ))}
      {question && <QuestionBox key={question.id} question={question} />}
      <Notices />
    </>
  );
}
