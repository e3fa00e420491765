import { useRef, useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import type { UserSignOutMutation } from '#/__generated__/UserSignOutMutation.graphql';
import { SessionEndedError } from '#/app/errors/failures';
import { commit } from '#/app/graphql/commit';
import { userSignOutMutation } from '#/operations/user/User';
import { appUtil } from './appUtil';

/** `[logout, isLoading]`. When the server can't be told, the user stays signed in. */
export const useLogout = () => {
  const environment = useRelayEnvironment();
  const [isLoading, setIsLoading] = useState(false);
  const underWay = useRef<Promise<void>>(undefined);

  const run = async () => {
    setIsLoading(true);
    try {
      await commit<UserSignOutMutation>(environment, {
        mutation: userSignOutMutation,
        variables: {},
      });
      await appUtil.endSession();
    } catch (error) {
      if (!(error instanceof SessionEndedError)) throw error;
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
