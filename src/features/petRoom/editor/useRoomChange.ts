import { useRelayEnvironment } from 'react-relay';
import { commitMutation } from 'relay-runtime';
import type { CoupleObjetMountMutation } from '#/__generated__/CoupleObjetMountMutation.graphql';
import type { CoupleObjetUnmountMutation } from '#/__generated__/CoupleObjetUnmountMutation.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import {
  coupleObjetMountMutation,
  coupleObjetUnmountMutation,
} from '#/operations/coupleObjet/CoupleObjet';
import { coupleObjetMountOptimisticUpdater } from '#/operations/coupleObjet/coupleObjetMountOptimisticUpdater';
import { coupleObjetMountUpdater } from '#/operations/coupleObjet/coupleObjetMountUpdater';
import { coupleObjetUnmountOptimisticUpdater } from '#/operations/coupleObjet/coupleObjetUnmountOptimisticUpdater';
import { coupleObjetUnmountUpdater } from '#/operations/coupleObjet/coupleObjetUnmountUpdater';
import type { ObjetType } from '#/operations/petSpace/objetType';

/**
 * Changes a place of the room at once, and takes it back where that fails. The next place may be changed before the
 * server has answered.
 */
export const useRoomChange = () => {
  const environment = useRelayEnvironment();

  const place = (position: ObjetType, id: string) =>
    commitMutation<CoupleObjetMountMutation>(environment, {
      mutation: coupleObjetMountMutation,
      variables: { input: { position, id } },
      optimisticUpdater: (store) =>
        coupleObjetMountOptimisticUpdater({ store, position, objetId: id }),
      updater: coupleObjetMountUpdater,
      onError: explainFailure(),
    });

  const empty = (position: ObjetType) =>
    commitMutation<CoupleObjetUnmountMutation>(environment, {
      mutation: coupleObjetUnmountMutation,
      variables: { input: { position } },
      optimisticUpdater: (store) => coupleObjetUnmountOptimisticUpdater({ store, position }),
      updater: (store) => coupleObjetUnmountUpdater({ store, position }),
      onError: explainFailure(),
    });

  return { place, empty };
};
