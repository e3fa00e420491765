/*
 * Fetches the animation of a meal and plays it in a Rive view. A new `petMealId` or request starts
 * another fetch, and its result becomes `run`, which stays until the next one replaces it. The
 * view is mounted at once but unseen until it reports ready, with the loading animation shown
 * meanwhile. What the file then says goes through `tell` to the parent.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RiveView } from '#/platform/RiveView';
import { commonUtils } from '#/utils/commonUtils';
import { addressOf, getPetMealInfo, type PetMealRequest } from './petMealFile';

const STATE_MACHINE_NAME = 'State Machine 1';
const PET_MEAL_RANDOM_ANIMATION_NAME = 'random_fast';
/** A file may end its reveal without a word. */
const REVEAL_MS = 800;

/**
 * The values are the names a file sends, the keys what the parent gets. A name that isn't listed
 * is ignored.
 */
const PetMealEventName = {
  FAIL_EFFECT: 'failEffect',
  SUCCESS_EFFECT: 'successEffect',
  JACKPOT_EFFECT: 'jackpotEffect',
  COMPLETED: 'completed',
  STOP: 'stop',
} as const;
export type PetMealEvent = keyof typeof PetMealEventName;

type Props = PetMealRequest & {
  /** Every meal has its own, so that it plays even if it is like the last one. */
  petMealId: string;
  isPaused: boolean;
  renderLoadingAnimation: () => ReactNode;
  /** The first dishes are in sight. */
  onStart: () => void;
  onEvent: (event: PetMealEvent) => void;
  onError: (error: unknown) => void;
};

/** Dishes run past until one is stopped, and the pet tells how it liked it. */
export function PetMealAnimated({
  petMealId,
  url,
  petMealType,
  petMealNumber,
  isPaused,
  renderLoadingAnimation,
  onStart,
  onEvent,
  onError,
}: Props) {
  // Keeps the id with the info fetched for it, so the view never gets a new id with the old file.
  type Run = Awaited<ReturnType<typeof getPetMealInfo>> & { petMealId: string };
  const [run, setRun] = useState<Run>();
  // Never set back, so the loading animation belongs to the first run only; later the old run
  // stays in sight until the new info is there.
  const [isReady, setIsReady] = useState(false);

  const fail = useEffectEvent(onError);
  useEffect(() => {
    // Turned off by the cleanup, so that a late answer or error of an earlier meal can't disturb
    // the present one.
    let isCurrent = true;
    getPetMealInfo({ url, petMealType, petMealNumber }).then(
      (info) => {
        if (isCurrent) setRun({ ...info, petMealId });
      },
      (error) => {
        if (isCurrent) fail(error);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [petMealId, url, petMealType, petMealNumber]);

  const tell = (name: string) => {
    const event = commonUtils
      .getObjKeys(PetMealEventName)
      .find((key) => PetMealEventName[key] === name);
    if (!event) return;
    onEvent(event);
    // "jackpotEffect" becomes JACKPOT_EFFECT and so starts the 800 ms; "stop" becomes STOP and
    // doesn't. If the file sends "completed" as well, the parent gets COMPLETED twice.
    if (event.endsWith('EFFECT')) setTimeout(() => onEvent('COMPLETED'), REVEAL_MS);
  };

  return (
    <>
      {run && (
        <View style={[StyleSheet.absoluteFill, !isReady && styles.hidden]}>
          <RiveView
            source={addressOf(run.resourceName)}
            stateMachine={STATE_MACHINE_NAME}
            opening={PET_MEAL_RANDOM_ANIMATION_NAME}
            input={{ name: run.petMealType, value: run.petMealNumber }}
            runId={run.petMealId}
            isPaused={isPaused}
            onReady={() => {
              setIsReady(true);
              onStart();
            }}
            onEvent={tell}
            onError={onError}
          />
        </View>
      )}
      {!isReady && renderLoadingAnimation()}
    </>
  );
}

/**
 * Transparent rather than left out, because the view must be mounted to report that it is ready.
 */
const styles = { hidden: { opacity: 0 } } as const;
