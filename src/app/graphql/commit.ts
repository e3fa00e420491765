import {
  commitMutation,
  type IEnvironment,
  type MutationConfig,
  type MutationParameters,
} from 'relay-runtime';
import { FaultyAnswerError } from '#/app/errors/failures';

type Change<Mutation extends MutationParameters> = Pick<
  MutationConfig<Mutation>,
  'mutation' | 'variables' | 'cacheConfig' | 'updater' | 'optimisticUpdater'
>;

/** For whoever waits for the answer: it always settles, also when the session ends, of which `useMutation` tells nobody. */
export const commit = <Mutation extends MutationParameters>(
  environment: IEnvironment,
  change: Change<Mutation>,
) =>
  new Promise<Mutation['response']>((resolve, reject) => {
    commitMutation<Mutation>(environment, {
      ...change,
      onCompleted: (response, errors) =>
        errors?.length ? reject(new FaultyAnswerError(errors[0]?.message)) : resolve(response),
      onError: reject,
    });
  });
