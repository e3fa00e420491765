/*
 * Plays a sprite sheet in the browser by giving an `img` keyframes through the Web Animations API.
 * `play` first settles the run before it through `rest`, which sets a still shift, cancels the
 * animation and reports the end. The `run` ref holds the current run for the handle's methods and
 * the observer, so playing causes no render.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { isMotionReduced } from '#/platform/motion';
import type { SpriteStripProps } from './SpriteStrip';
import type { Shift } from './spriteFrames';

export type { SheetHandle } from './SpriteStrip';

const transform = ([x, y]: Shift) => `translate(${x}px, ${y}px)`;

type Run = { first: Shift; animation?: Animation; isLoop?: boolean; onFinish?: () => void };

/** The whole sheet, shifted from frame to frame by the browser itself: no script runs in between. */
export function SpriteStrip({ ref, source, size, first, onLoad }: SpriteStripProps) {
  const sheet = useRef<HTMLImageElement>(null);
  const run = useRef<Run>({ first });
  const isInSight = useRef(true);

  useEffect(() => {
    // A loop out of sight, such as on a page beneath another one, would be played at the script's cost.
    const observer = new IntersectionObserver(([entry]) => {
      isInSight.current = entry?.isIntersecting ?? true;
      const { animation, isLoop } = run.current;
      // Only loops follow the picture's visibility. A single run goes on unseen, so that its end
      // still comes.
      if (isLoop) isInSight.current ? animation?.play() : animation?.pause();
    });
    if (sheet.current) observer.observe(sheet.current);
    return () => {
      observer.disconnect();
      run.current.animation?.cancel();
    };
  }, []);

  useImperativeHandle(ref, () => {
    /** A run that is cut short has ended, too. Its caller hears of it once the next one is under way. */
    const finish = () => {
      const { onFinish } = run.current;
      // Cleared first, so that `stop` and then `reset` report one end, not two.
      run.current.onFinish = undefined;
      if (onFinish) queueMicrotask(onFinish);
    };
    // A finished run still overrides the inline style through `fill: 'forwards'`, so the shift set
    // here shows only because the animation is cancelled as well.
    const rest = (shift: Shift) => {
      if (sheet.current) sheet.current.style.transform = transform(shift);
      run.current.animation?.cancel();
      run.current.animation = undefined;
      finish();
    };

    return {
      play({ shifts, fps, loop, shouldResetAfterFinish, onFinish }) {
        const [start, last] = [shifts[0], shifts.at(-1)];
        // An empty list changes nothing: what was playing plays on.
        if (!start || !last) return;
        rest(start);
        // Set before the early return, so that `reset` goes back to this run's start even if
        // nothing is animated.
        run.current = { first: start };
        if (fps <= 0 || (loop && isMotionReduced())) return;

        // With reduced motion a single run shows its last frame throughout, but for the same
        // duration, so its end comes at the usual time.
        const shown = isMotionReduced() ? [last] : shifts;
        // Each keyframe holds until the next. Four shifts begin at 0, 0.25, 0.5 and 0.75, and the
        // one added at 1 keeps the last on show.
        const frames = shown.map((shift, index) => ({
          transform: transform(shift),
          offset: index / shown.length,
          easing: 'step-end',
        }));
        const animation = sheet.current?.animate?.(
          [...frames, { transform: transform(last), offset: 1 }],
          {
            duration: (shifts.length / fps) * 1000,
            iterations: loop ? Number.POSITIVE_INFINITY : 1,
            fill: 'forwards',
          },
        );
        if (!animation) return;
        run.current = {
          first: start,
          animation,
          isLoop: loop,
          onFinish: loop ? undefined : onFinish,
        };
        // The observer reports only changes, so a loop that starts out of sight must be paused
        // here.
        if (loop && !isInSight.current) animation.pause();
        animation.onfinish = () => rest(shouldResetAfterFinish ? start : last);
      },
      stop() {
        // Else the observer would set the stopped loop going again once it came back into view.
        run.current.isLoop = false;
        run.current.animation?.pause();
        finish();
      },
      reset: () => rest(run.current.first),
    };
  });

  const { uri } = source as { uri?: string };
  return (
    <img
      ref={sheet}
      src={uri}
      alt=""
      draggable={false}
      onLoad={onLoad}
      style={{ ...size, objectFit: 'contain', maxWidth: 'none', transform: transform(first) }}
    />
  );
}
