/*
 * Turns the picked selection into the mutation it calls for and leaves the page once that
 * succeeds. Picking an outfit leads to wear, picking none leads to takeOff, and no pick at all
 * leads straight back. The caller gets the function along with one flag that covers both
 * mutations.
 */
import { useNavigation } from '@react-navigation/native';
import { useFragment } from 'react-relay';
import type { CouplePetSkinTakeOffMutation } from '#/__generated__/CouplePetSkinTakeOffMutation.graphql';
import type { CouplePetSkinWearMutation } from '#/__generated__/CouplePetSkinWearMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import {
  couplePetSkinFragment,
  couplePetSkinTakeOffMutation,
  couplePetSkinWearMutation,
} from '#/operations/couplePetSkin/CouplePetSkin';
import { couplePetSkinTakeOffUpdater } from '#/operations/couplePetSkin/couplePetSkinTakeOffUpdater';
import { couplePetSkinWearUpdater } from '#/operations/couplePetSkin/couplePetSkinWearUpdater';
import { plainIdOf } from '#/utils/plainIdOf';
import { keyOf, type Selection } from './fittingRoomContext';

/** Lets the pet go home in what has been picked for it. A failure leaves everything as it stands. */
export const useDressing = (picked: Selection | undefined) => {
  const navigation = useNavigation();
  // Null both for no pick and for a takeOff pick, so this value alone cannot tell the two apart.
  const chosen = useFragment(couplePetSkinFragment, keyOf(picked));
  const [wear, isWearing] = useMutation<CouplePetSkinWearMutation>(couplePetSkinWearMutation);
  const [takeOff, isTakingOff] = useMutation<CouplePetSkinTakeOffMutation>(
    couplePetSkinTakeOffMutation,
  );
  const isDressing = isWearing || isTakingOff;

  const leave = () => {
    // The user may have left before the answer came.
    if (navigation.isFocused()) navigation.goBack();
  };
  const dress = () => {
    // A second press while either mutation is under way is ignored, so one pick is not sent twice.
    if (isDressing) return;
    // This has to come before the check on chosen. In the other order, confirming without a pick
    // would undress the pet.
    if (!picked) {
      leave();
      return;
    }
    // A pick without an outfit can only be takeOff at this point.
    if (!chosen) {
      takeOff({
        variables: {},
        updater: (store) => couplePetSkinTakeOffUpdater({ store }),
        onCompleted: leave,
        onError: explainFailure(),
      });
      return;
    }
    wear({
      variables: { input: { id: chosen.id } },
      updater: (store) =>
        couplePetSkinWearUpdater({ store, nodeId: chosen.id, tier: chosen.item.tier }),
      // Runs only after the answer, so a failed attempt is not tracked as a success, and the page
      // stays open with the pick intact.
      onCompleted({ wearCouplePetSkin }) {
        track(EventKey.PETSKIN_EQUIP_SUCCESS, {
          petskin_id: plainIdOf(wearCouplePetSkin?.couplePetSkin.id),
          petskin_class: wearCouplePetSkin?.couplePetSkin.item.tier ?? '',
        });
        leave();
      },
      onError: explainFailure(),
    });
  };
  return [dress, isDressing] as const;
};
