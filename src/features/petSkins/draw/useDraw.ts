/*
 * Runs one pet skin draw and paces what the screen may show of it. The answer starts a chain of
 * timers: it is stored, the state turns to finished after the reveal delay, and if the couple then
 * owns all skins, the completion news follows after a second delay. Both timers live in effects,
 * so leaving the screen or starting again cancels whatever is still waiting.
 */
import { useEffect, useState } from 'react';
import type { PetSkinBundleGachaMutation } from '#/__generated__/PetSkinBundleGachaMutation.graphql';
import { errorUtils } from '#/app/errors/errorUtils';
import { fetchMarked } from '#/app/graphql/environment';
import { useMutation } from '#/app/graphql/useMutation';
import { petSkinBundleGachaMutation } from '#/operations/petSkinBundle/PetSkinBundle';
import { petSkinBundleGachaUpdater } from '#/operations/petSkinBundle/petSkinBundleGachaUpdater';

/** From the answer to the new outfit: time enough for the wardrobe to open. */
const REVEAL_MS = 3_500;
/** From the new outfit to the news that it was the last one. */
const COMPLETION_MS = 1_000;

/**
 * The payload without null, because a null payload is treated as a failure and never stored.
 */
type Answer = NonNullable<PetSkinBundleGachaMutation['response']['drawPetSkin']>;

/**
 * Moves from pending to proceeding when draw is called, and to finished only through the reveal
 * timer, not through the answer itself.
 */
type PetSkinGachaState = 'pending' | 'proceeding' | 'finished';

export const useDraw = (bundleId: string) => {
  const [state, setState] = useState<PetSkinGachaState>('pending');
  const [answer, setAnswer] = useState<Answer | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [isCompletionWanted, setIsCompletionWanted] = useState(false);
  const [commit, isInFlight] = useMutation<PetSkinBundleGachaMutation>(petSkinBundleGachaMutation);

  useEffect(() => {
    if (!answer) return;
    const timer = setTimeout(() => setState('finished'), REVEAL_MS);
    return () => clearTimeout(timer);
  }, [answer]);

  // With hasAllSkins set, an answer at 0 ms gives finished at 3500 ms and the completion news at
  // 4500 ms.
  const isComplete = state === 'finished' && Boolean(answer?.hasAllSkins);
  useEffect(() => {
    if (!isComplete) return;
    const timer = setTimeout(() => setIsCompletionWanted(true), COMPLETION_MS);
    return () => clearTimeout(timer);
  }, [isComplete]);

  const draw = () => {
    setState('proceeding');
    commit({
      variables: { bundleId },
      // Relay runs the updater before onCompleted, so the store already reflects the draw when the
      // answer is put into state.
      updater: (store) => petSkinBundleGachaUpdater({ store, bundleId }),
      onCompleted({ drawPetSkin }) {
        if (drawPetSkin) setAnswer(drawPetSkin);
        else setHasFailed(true);
        // The way here may have led through the fitting room.
        fetchMarked();
      },
      onError(error) {
        errorUtils.capture({ error, message: 'pet skin draw error' });
        setHasFailed(true);
      },
    });
  };

  return {
    state,
    outfit: answer?.item ?? null,
    isComplete,
    hasFailed,
    isInFlight,
    isCompletionShown: isComplete && isCompletionWanted,
    // isComplete stays true here, so its effect does not run again and the dismissed news does not
    // come back for this draw.
    endCompletion: () => setIsCompletionWanted(false),
    draw,
    // Dropping the answer also clears a running reveal timer and makes isComplete false, which
    // hides the completion news.
    startAgain() {
      setState('pending');
      setAnswer(null);
    },
  };
};
