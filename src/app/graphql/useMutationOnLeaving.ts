import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRelayEnvironment } from 'react-relay';
import {
  commitMutation,
  type GraphQLTaggedNode,
  type MutationParameters,
  type OperationDescriptor,
  type SelectorStoreUpdater,
} from 'relay-runtime';

/**
 * Tells the server that the user has turned away from this page. What fails is sent by the next visit, and so is what would
 * be untrue: that somebody has seen a list which hasn't arrived, or is old by now.
 */
export const useMutationOnLeaving = <Mutation extends MutationParameters>(
  mutation: GraphQLTaggedNode,
  updater: SelectorStoreUpdater<Mutation['response']>,
  seen?: OperationDescriptor,
) => {
  const environment = useRelayEnvironment();
  useFocusEffect(
    useCallback(
      () => () => {
        if (seen && environment.getStore().check(seen).status !== 'available') return;
        commitMutation<Mutation>(environment, { mutation, variables: {}, updater, onError() {} });
      },
      [environment, mutation, updater, seen],
    ),
  );
};
