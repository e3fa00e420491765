/*
 * Tests the sheet player through its ref, with the browser's `animate` replaced by a stub, and the
 * frame arithmetic directly. The stub records each run in `runs`, so that a test can read the
 * shifts and end a run itself. The player reports an end in a microtask, which is why tests wait
 * with `await null` before they count calls.
 */
import { render } from '@testing-library/react';
import { createRef } from 'react';
import { SpriteSheet, type SpriteSheetHandle, type SpriteSheetProps } from './SpriteSheet';
import { framesFrom, spriteLayout } from './spriteFrames';

const sheet = { uri: '/pet.png', width: 400, height: 100 };
/**
 * One frame of the sheet is 100 by 100. A width of 75 scales it by 0.75, so the shifts expected
 * below are multiples of 75.
 */
const record = { source: sheet, rows: 1, columns: 4, width: 75 };

/** The browser's animations, ended by hand. */
const runs: { shown: string[]; options: KeyframeAnimationOptions; animation: Animation }[] = [];
beforeEach(() => {
  runs.length = 0;
  Element.prototype.animate = (frames, options) => {
    const animation = { cancel() {}, pause() {} } as Animation;
    // Cuts out the horizontal shift: `translate(-75px, 0px)` is split at the bracket and at each
    // p, and the second piece is `-75`.
    const shown = (frames as Keyframe[]).map(({ transform }) => `${transform}`.split(/[(p]/)[1]);
    runs.push({
      shown: shown as string[],
      options: options as KeyframeAnimationOptions,
      animation,
    });
    return animation;
  };
});

const show = (props: Partial<SpriteSheetProps> = {}) => {
  const player = createRef<SpriteSheetHandle>();
  const { container } = render(
    <SpriteSheet ref={player} {...record} animations={{ basic: [0, 1, 2, 1] }} {...props} />,
  );
  const picture = container.querySelector('img') as HTMLImageElement;
  return { player: player.current as SpriteSheetHandle, place: () => picture.style.transform };
};

test('shows every entry of a list for the same time, again and again', () => {
  const { player } = show();
  player.play({ type: 'basic', fps: 8, loop: true });
  const [{ shown, options }] = runs as [(typeof runs)[0]];
  // The left-out keyframe is the closing one, which only holds the last shift until the run ends.
  // Four entries at 8 fps take 500 ms.
  expect(shown.slice(0, -1)).toEqual(['0', '-75', '-150', '-75']);
  expect(options).toMatchObject({ duration: 500, iterations: Number.POSITIVE_INFINITY });
});

test.each([
  { shouldResetAfterFinish: false, rest: 'translate(-150px, 0px)' },
  { shouldResetAfterFinish: true, rest: 'translate(0px, 0px)' },
])('rests after a single run: $rest', async ({ shouldResetAfterFinish, rest }) => {
  const { player, place } = show({ animations: { basic: [0, 1, 2] } });
  const onFinish = jest.fn();
  player.play({ type: 'basic', shouldResetAfterFinish, onFinish });
  // The stub never ends a run, so the handler that the player has set is called by hand.
  runs[0]?.animation.onfinish?.({} as AnimationPlaybackEvent);
  expect(place()).toBe(rest);
  await null;
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('a single run that is cut short has ended, too, and what follows it plays on', async () => {
  const { player } = show({ animations: { basic: [0, 1], loop: [2, 3] } });
  // Starts the next run from within the callback, which must not be cut off by the run that has
  // just ended.
  const onFinish = jest.fn(() => player.play({ type: 'loop', loop: true }));
  player.play({ type: 'basic', onFinish });
  // Cuts the first run short. Its callback is queued and starts the loop during the `await` below,
  // as the third run, whose first frame is 2 and thus lies at -150.
  player.play({ type: 'basic' });
  await null;
  // Neither call may report an end again.
  player.stop();
  player.reset();
  await null;
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(runs.map(({ shown }) => shown[0])).toEqual(['0', '0', '-150']);
});

test('starts a list at its first column and wraps', () => {
  expect(framesFrom([0, 1, 2, 3, 4, 5, 4, 3, 2, 1], 3)).toEqual([3, 4, 5, 4, 3, 2, 1, 0, 1, 2]);
  expect(framesFrom([0, 1, 2], 0)).toEqual([0, 1, 2]);
});

test.each([
  { given: { width: 75 }, frame: [75, 75], drawn: [300, 75] },
  { given: { height: 50 }, frame: [50, 50], drawn: [200, 50] },
  { given: { width: 75, height: 60 }, frame: [75, 60], drawn: [300, 75] },
  { given: {}, frame: [100, 100], drawn: [400, 100] },
])('draws a sheet for frames of $frame', ({ given, frame, drawn }) => {
  // With both sizes given, the width alone sets the scale: 75 draws the sheet at 300 by 75, and
  // the height of 60 merely crops the box.
  const layout = spriteLayout({ sheet, rows: 1, columns: 4, ...given });
  expect(Object.values(layout.frame)).toEqual(frame);
  expect(Object.values(layout.sheet)).toEqual(drawn);
});
