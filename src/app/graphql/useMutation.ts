import { useRef } from 'react';
import { type UseMutationConfig, useMutation as useRelayMutation } from 'react-relay';
import type { CacheConfig, GraphQLTaggedNode, MutationParameters } from 'relay-runtime';
import { FaultyAnswerError, SessionEndedError } from '#/app/errors/failures';

/**
 * Relay's own, but a commit while another is under way does nothing: a double press acts once. An answer with
 * errors in it is a failure.
 */
export const useMutation = <Mutation extends MutationParameters>(document: GraphQLTaggedNode) => {
  const [commit, isInFlight] = useRelayMutation<Mutation>(document);
  const isUnderWay = useRef(false);

  const commitOnce = (config: UseMutationConfig<Mutation> & { cacheConfig?: CacheConfig }) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    const end = () => {
      isUnderWay.current = false;
    };
    commit({
      ...config,
      onCompleted(response, errors) {
        end();
        const [error] = errors ?? [];
        if (error) config.onError?.(new FaultyAnswerError(error.message));
        else config.onCompleted?.(response, null);
      },
      onError(error) {
        end();
        if (!(error instanceof SessionEndedError)) config.onError?.(error);
      },
      onUnsubscribe() {
        end();
        config.onUnsubscribe?.();
      },
    });
  };
  return [commitOnce, isInFlight] as const;
};
