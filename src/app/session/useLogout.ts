import { useRef, useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { NoAnswerError, SessionEndedError } from '#/app/errors/failures';
import { askTwice } from '#/app/graphql/askTwice';
import { refreshGraphqlStore } from '#/app/graphql/environment';
import { TIME_LIMIT_MS } from '#/app/graphql/network';
import { onConnection } from '#/platform/connection';
import { signOut } from './signOut';

/** `[logout, isLoading]`. When the server can't be told, the user stays signed in. */
export const useLogout = () => {
  const environment = useRelayEnvironment();
  const [isLoading, setIsLoading] = useState(false);
  const underWay = useRef<Promise<void>>(undefined);

  const run = async () => {
    setIsLoading(true);
    try {
      await askTwice(TIME_LIMIT_MS, () => signOut(environment));
    } catch (error) {
      if (error instanceof SessionEndedError) return;
      // The server may have heard. Then whatever is asked next ends the session here, too.
      if (error instanceof NoAnswerError) onConnection(refreshGraphqlStore);
      throw error;
    } finally {
      setIsLoading(false);
      underWay.current = undefined;
    }
  };
  const logout = () => {
    underWay.current ??= run();
    return underWay.current;
  };
  return [logout, isLoading] as const;
};
