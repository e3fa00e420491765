/*
 * Brings a pet name that arrives by push into the Relay store, with one handler for both kinds.
 */
import type { RecordSourceProxy } from 'relay-runtime';
import type { Pushes } from '#/app/notifications/pushRow';
import { invalidateLetters } from '#/operations/coupleTimeCapsule/invalidateLetters';

const named = {
  isHistory: true,
  // If a record on the way is missing, no name is set, but the letters are still invalidated.
  change: (store: RecordSourceProxy, { petName }: { petName: string }) => {
    const couple = store.getRoot().getLinkedRecord('couple');
    couple?.getLinkedRecord('activePet')?.getLinkedRecord('pet')?.setValue(petName, 'petName');
    invalidateLetters(store);
  },
} as const;

export const pushes = { NAMING_PET: named, CHANGE_PET_NAME: named } satisfies Pushes;
