/*
 * Drives a pager of three steps through real scroll, wheel and mouse events, and reads the outcome
 * from which texts lie under an `inert` ancestor. `Steps` holds the state as a caller would and
 * hands its setter out through `turnTo`, so each test has to render it first.
 */
import { act, createEvent, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { StepPager } from './StepPager';

const WIDTH = 375;
// A literal, since the mock is hoisted above `WIDTH`; both have to stay equal.
jest.mock('#/ui/hooks/useDimensions', () => ({ useDimensions: () => ({ width: 375 }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

let turnTo: (step: number) => void;
function Steps() {
  const [step, setStep] = useState(0);
  turnTo = setStep;
  return (
    <StepPager step={step} onChangeStep={setStep} canSwipe>
      {['one', 'two', 'three'].map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </StepPager>
  );
}

test('only a hand turns the steps, not a browser that brings something into sight', async () => {
  // jsdom lays nothing out, and scrolls at height 0 are ignored.
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(600);
  const { container } = render(<Steps />);
  const scroller = container.firstElementChild as HTMLElement;
  const scroll = async (place: number) => {
    scroller.scrollLeft = place * WIDTH;
    await act(async () => fireEvent.scroll(scroller));
    // Outlasts the 120 ms of stillness after which the scroller settles.
    await act(() => jest.advanceTimersByTimeAsync(300));
  };
  const shown = () =>
    ['one', 'two', 'three'].filter((name) => !screen.getByText(name).closest('[inert]'));

  await act(async () => turnTo(2));
  await scroll(2);
  // 450 of 375 a step is nearest to step 1, yet no hand has pulled, so step 2 stays.
  await scroll(1.2);
  expect(shown()).toEqual(['three']);

  fireEvent.wheel(scroller);
  await scroll(1);
  expect(shown()).toEqual(['two']);
});

test('a mouse turns one step by its wheel, however long that goes on, and by dragging', async () => {
  const { container } = render(<Steps />);
  const scroller = container.firstElementChild as HTMLElement;
  const isShown = (name: string) => !screen.getByText(name).closest('[inert]');

  // On a busy machine they would come so late that each one counts.
  for (const timeStamp of [0, 10, 20]) {
    const wheel = createEvent.wheel(scroller, { deltaY: 100 });
    fireEvent(scroller, Object.defineProperty(wheel, 'timeStamp', { value: timeStamp }));
  }
  expect(isShown('two')).toBe(true);

  fireEvent.mouseDown(scroller, { clientX: 100 });
  fireEvent.mouseUp(scroller, { clientX: 300 });
  expect(isShown('one')).toBe(true);
});
