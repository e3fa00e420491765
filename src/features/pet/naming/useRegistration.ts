import { useFragment } from 'react-relay';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import type { PetNamingMutation } from '#/__generated__/PetNamingMutation.graphql';
import type { PetRenameMutation } from '#/__generated__/PetRenameMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { petLevel } from '#/app/analytics/petLevel';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { petInfoFragment, petNamingMutation, petRenameMutation } from '#/operations/pet/Pet';
import { PET_NAME_PRICE, PET_RENAME_PRICE } from '#/rules';

type Options = { pet?: PetInfoFragment$key; isRenaming: boolean };

/** Pays for a name and gives it to the pet. */
export const useRegistration = ({ pet, isRenaming }: Options) => {
  const { petNumber = '', evolutionStatus = 0 } = useFragment(petInfoFragment, pet) ?? {};
  const [commit, isRegistering] = useMutation<PetNamingMutation | PetRenameMutation>(
    isRenaming ? petRenameMutation : petNamingMutation,
  );

  const register = (petName: string, onRegistered: () => void) => {
    if (isRegistering) return;
    track(EventKey.PETNAME_SET_PURCHASE_SUCCESS, {
      have_ever_changed_pet_name: isRenaming,
      purchase_price: isRenaming ? PET_RENAME_PRICE : PET_NAME_PRICE,
      ...petLevel({ petNumber, evolutionStatus }),
    });
    commit({
      variables: { input: { petName } },
      onCompleted: onRegistered,
      onError: explainFailure(),
    });
  };
  return [register, isRegistering] as const;
};
