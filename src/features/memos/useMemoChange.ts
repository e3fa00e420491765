import { useNavigation } from '@react-navigation/native';
import { useRelayEnvironment } from 'react-relay';
import {
  commitLocalUpdate,
  type GraphQLTaggedNode,
  type MutationParameters,
  type SelectorStoreUpdater,
} from 'relay-runtime';
import { explainChange } from '#/app/errors/explainChange';
import { tellGone } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { forgetMemo } from '#/operations/coupleMemo/memoUpdaters';
import { isMemoThere } from './isMemoThere';

type Change = MutationParameters & { variables: { id: string } };

/** Hangs a memo up, takes it down or deletes it, and then leaves the page, also where the partner has deleted it. */
export const useMemoChange = <Mutation extends Change>(
  document: GraphQLTaggedNode,
  updater: SelectorStoreUpdater<Mutation['response']>,
  onGone = tellGone,
) => {
  const navigation = useNavigation();
  const environment = useRelayEnvironment();
  const [commit, isInFlight] = useMutation<Mutation>(document);
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const change = (id: string) =>
    commit({
      variables: { id },
      updater,
      onCompleted: leave,
      onError: explainChange(
        () => isMemoThere(environment, id),
        () => {
          commitLocalUpdate(environment, (store) => forgetMemo(store, id));
          leave();
          onGone();
        },
      ),
    });
  return [change, isInFlight] as const;
};
