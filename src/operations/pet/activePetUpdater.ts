import { commitLocalUpdate, type Environment } from 'relay-runtime';

/** Makes a pet that is in the store already the couple's own, wherever it is shown. */
export const activePetUpdater = (environment: Environment, petId: string) =>
  commitLocalUpdate(environment, (store) => {
    const pet = store.get(petId);
    const activePet = store.getRoot().getLinkedRecord('couple')?.getLinkedRecord('activePet');
    if (pet) activePet?.setLinkedRecord(pet, 'pet');
  });
