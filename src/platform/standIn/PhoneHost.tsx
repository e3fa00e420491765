// Needed from the start: what listens to the browser's history before the navigation does, the address that launched
// the app, and the splash.
import '#/platform/backButton';
import '#/platform/links';
import '#/platform/missedPictures';
import '#/platform/splash';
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
