import type { Rive } from '@rive-app/canvas-lite';
import runtimeAddress from '@rive-app/canvas-lite/rive.wasm';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RiveViewProps } from './RiveView';

/** The runtime comes with the first animation. Left to itself, it would fetch its WebAssembly from elsewhere. */
async function openRive(
  canvas: HTMLCanvasElement,
  { source, stateMachine }: Pick<RiveViewProps, 'source' | 'stateMachine'>,
  onEvent: (name: string) => void,
) {
  const { EventType, Fit, Layout, Rive, RuntimeLoader } = await import('@rive-app/canvas-lite');
  RuntimeLoader.setWasmUrl(runtimeAddress);
  RuntimeLoader.setWasmFallbackUrl(null);
  // The file tells of itself in events and inputs, which the runtime warns of one by one.
  Rive.suppressDeprecationWarnings = ['animation-names', 'rive-events', 'state-machine-inputs'];
  return new Promise<Rive>((resolve, reject) => {
    const rive = new Rive({
      canvas,
      src: source,
      stateMachine,
      autoplay: false,
      enableRiveAssetCDN: false,
      layout: new Layout({ fit: Fit.Cover }),
      onLoad: () => resolve(rive),
      onLoadError: ({ data }) => reject(new Error(String(data))),
    });
    rive.on(EventType.RiveEvent, ({ data }) => onEvent((data as { name: string }).name));
  });
}

/** Plays a Rive animation over its whole parent. */
export function RiveView({
  source,
  stateMachine,
  opening,
  input: { name, value },
  runId,
  isPaused = false,
  onReady,
  onEvent,
  onError,
}: RiveViewProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [rive, setRive] = useState<Rive>();
  const report = useEffectEvent(onEvent);
  const fail = useEffectEvent(onError);
  const tellReady = useEffectEvent(onReady);

  useEffect(() => {
    if (!canvas.current) return;
    let isGone = false;
    const opened = openRive(canvas.current, { source, stateMachine }, (event) => report(event));
    opened.then(
      (loaded) => {
        if (!isGone) setRive(loaded);
      },
      (error) => {
        if (!isGone) fail(error);
      },
    );
    return () => {
      isGone = true;
      setRive(undefined);
      opened.then((loaded) => loaded.cleanup()).catch(() => {});
    };
  }, [source, stateMachine]);

  useEffect(() => {
    if (!rive) return;
    const measure = () => rive.resizeDrawingSurfaceToCanvas();
    measure();
    addEventListener('resize', measure);
    return () => removeEventListener('resize', measure);
  }, [rive]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new run starts anew.
  useEffect(() => {
    if (!rive) return;
    try {
      rive.reset({ stateMachine, autoplay: false });
      rive.play(opening);
      rive.play(stateMachine);
      const input = rive.stateMachineInputs(stateMachine)?.find((one) => one.name === name);
      if (!input) throw new Error(`The animation has no input ${name}`);
      input.value = value;
      tellReady();
    } catch (error) {
      fail(error);
    }
  }, [rive, stateMachine, opening, name, value, runId]);

  useEffect(() => {
    if (!rive || !isPaused) return;
    const running = [...rive.playingAnimationNames, ...rive.playingStateMachineNames];
    rive.pause();
    return () => rive.play(running);
  }, [rive, isPaused]);

  return <canvas ref={canvas} style={{ width: '100%', height: '100%', display: 'block' }} />;
}
