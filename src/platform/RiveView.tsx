import { useEffect, useEffectEvent } from 'react';

export type RiveViewProps = {
  /** Where the file lies. */
  source: string;
  stateMachine: string;
  /** Played once at every start. */
  opening: string;
  /** Tells the state machine how the run shall go. */
  input: { name: string; value: number };
  /** Another one starts anew, even if nothing else differs. */
  runId: string;
  /** It goes on from where it stopped. */
  isPaused?: boolean;
  /** The first picture is about to show. */
  onReady: () => void;
  onEvent: (name: string) => void;
  onError: (error: unknown) => void;
};

/** Plays a Rive animation over its whole parent. Phones have no player for it yet. */
export function RiveView({ runId, onError }: RiveViewProps) {
  const fail = useEffectEvent(onError);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every run fails.
  useEffect(() => fail(new Error('This phone plays no Rive animations')), [runId]);
  return null;
}
