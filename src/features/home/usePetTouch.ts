/*
 * Routes a touch on the pet either to the explanation or to the interaction overlay, depending on
 * a stored flag that is only read here. From opening the overlay until its finish callback,
 * isReacting is true.
 */
import { useRef } from 'react';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import type { PetInteractionOverlayHandle } from './pet/PetInteractionOverlay';

/** The pet answers every touch but the first, which explains it. */
export const usePetTouch = (explain: () => void, isPetDormant: boolean) => {
  const overlay = useRef<PetInteractionOverlayHandle>(null);
  // A ref, so changing it renders nothing; whoever uses it must read current at the moment of
  // need.
  const isReacting = useRef(false);
  const [isExplained] = useStoredBoolean(STORAGE.IS_INTERACTION_TUTORIAL_PRESSED);

  const touch = () => {
    if (!isExplained) {
      explain();
      return;
    }
    isReacting.current = true;
    overlay.current?.open();
    track(EventKey.PET_CLICK, { dormant: isPetDormant });
  };

  return {
    touch,
    isReacting,
    overlayProps: {
      ref: overlay,
      onInteractionFinish() {
        isReacting.current = false;
      },
    },
  };
};
