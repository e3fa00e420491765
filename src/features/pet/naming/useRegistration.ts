/*
 * Sends the mutation for a first name or for a rename, as `isRenaming` says, and sorts out what
 * becomes of it. `register` tracks the purchase and commits; `invalidateLetters` then updates the
 * store, and success runs the callback of the caller. A failure goes to `explainChange`, together
 * with a check whether the name can still be given and a way to tell that it can't.
 */
import { useFragment, useRelayEnvironment } from 'react-relay';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import type { PetNamingMutation } from '#/__generated__/PetNamingMutation.graphql';
import type { PetRenameMutation } from '#/__generated__/PetRenameMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { petLevel } from '#/app/analytics/petLevel';
import { track } from '#/app/analytics/track';
import { explainChange } from '#/app/errors/explainChange';
import { useMutation } from '#/app/graphql/useMutation';
import { i18n } from '#/locales/i18n';
import { invalidateLetters } from '#/operations/coupleTimeCapsule/invalidateLetters';
import { isPetNamed } from '#/operations/pet/isPetNamed';
import { petInfoFragment, petNamingMutation, petRenameMutation } from '#/operations/pet/Pet';
import { Alert } from '#/platform/alert';
import { PET_NAME_PRICE, PET_RENAME_PRICE } from '#/rules';

type Options = { pet?: PetInfoFragment$key; isRenaming: boolean; onTooLate: () => void };

/** Pays for a name and gives it to the pet. `onTooLate` runs if the partner has given it its first one meanwhile. */
export const useRegistration = ({ pet, isRenaming, onTooLate }: Options) => {
  const environment = useRelayEnvironment();
  // Without a pet these defaults let the tracking go on with plain values.
  const { petNumber = '', evolutionStatus = 0 } = useFragment(petInfoFragment, pet) ?? {};
  const [commit, isRegistering] = useMutation<PetNamingMutation | PetRenameMutation>(
    isRenaming ? petRenameMutation : petNamingMutation,
  );

  // A rename expects a name to be there, so it is true without asking. Only a first name needs the
  // look at `isPetNamed`.
  const isNameless = async () => isRenaming || !(await isPetNamed(environment));
  // The caller hears of it first, then the alert opens.
  const tellNamed = () => {
    onTooLate();
    Alert.alert(i18n.t('errors.oops'), i18n.t('trouble.named'));
  };

  const register = (petName: string, onRegistered: () => void) => {
    // A call during a running mutation does nothing, and its `onRegistered` is never called.
    if (isRegistering) return;
    track(EventKey.PETNAME_SET_PURCHASE_SUCCESS, {
      have_ever_changed_pet_name: isRenaming,
      purchase_price: isRenaming ? PET_RENAME_PRICE : PET_NAME_PRICE,
      ...petLevel({ petNumber, evolutionStatus }),
    });
    commit({
      variables: { input: { petName } },
      updater: invalidateLetters,
      onCompleted: onRegistered,
      onError: explainChange(isNameless, tellNamed),
    });
  };
  return [register, isRegistering] as const;
};
