/*
 * Runs the overlay inside a real theme and PetSpace on a fake clock, and checks when the words
 * show, when the picture goes and when the caller is told. The waits stop just short of a phase's
 * end and then step just past it, so they depend on the 300 and 2000 ms set in the overlay.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { PetInteractionOverlay, type PetInteractionOverlayHandle } from './PetInteractionOverlay';

const sprite = {
  source: { uri: 'hearts' },
  rows: 1,
  columns: 1,
  fps: 1,
  animations: { basic: [0] },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const showOverlay = () => {
  const overlay = createRef<PetInteractionOverlayHandle>();
  const onFinish = jest.fn();
  const { unmount, container } = render(
    <PairloThemeProvider>
      <PetSpace fragmentKeys={[]}>
        <PetInteractionOverlay
          ref={overlay}
          descriptions={['Hehe!']}
          petOverlaySpriteSource={sprite}
          bottomBoxBackgroundSource={{ uri: 'sheet' }}
          onInteractionFinish={onFinish}
        />
      </PetSpace>
    </PairloThemeProvider>,
  );
  return {
    onFinish,
    unmount,
    // Opening sets state from outside React's own events, so it needs act for the effects that
    // start the timers to have run.
    touch: () => act(() => overlay.current?.open()),
    isShown: () => container.querySelector('[src=hearts]') !== null,
  };
};

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isSpeaking = () => screen.queryByText('Hehe!') !== null;

test('speaks for two seconds while it is in full sight, also when touched again as it goes', () => {
  const { touch, isShown, onFinish } = showOverlay();
  // The first round ends 100 ms into the 300 ms fade-out, so the second touch lands on a pet that
  // is still leaving. The old timer must be dropped then, or it would hide the overlay 200 ms into
  // the new reaction.
  for (let times = 1; times <= 2; times++) {
    touch();
    wait(290);
    expect(isSpeaking()).toBe(false);
    wait(20);
    expect(isSpeaking()).toBe(true);
    wait(1980);
    expect(onFinish).toHaveBeenCalledTimes(times - 1);
    wait(20);
    expect([isSpeaking(), isShown()]).toEqual([false, true]);
    expect(onFinish).toHaveBeenCalledTimes(times);
    wait(100);
  }
  wait(300);
  expect(isShown()).toBe(false);
});

test('lets go of its caller when the room goes away', () => {
  const { touch, unmount, onFinish } = showOverlay();
  touch();
  unmount();
  expect(onFinish).toHaveBeenCalledTimes(1);
});
