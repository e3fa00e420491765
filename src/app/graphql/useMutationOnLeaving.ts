import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRelayEnvironment } from 'react-relay';
import {
  commitMutation,
  type GraphQLTaggedNode,
  type MutationParameters,
  type SelectorStoreUpdater,
} from 'relay-runtime';

/** Tells the server that the user has turned away from this page. What fails is sent by the next visit. */
export const useMutationOnLeaving = <Mutation extends MutationParameters>(
  mutation: GraphQLTaggedNode,
  updater: SelectorStoreUpdater<Mutation['response']>,
) => {
  const environment = useRelayEnvironment();
  useFocusEffect(
    useCallback(
      () => () => {
        commitMutation<Mutation>(environment, { mutation, variables: {}, updater, onError() {} });
      },
      [environment, mutation, updater],
    ),
  );
};
