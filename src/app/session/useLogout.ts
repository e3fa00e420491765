import { useRef, useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { commitMutation, type IEnvironment } from 'relay-runtime';
import type { UserSignOutMutation } from '#/__generated__/UserSignOutMutation.graphql';
import { FaultyAnswerError, SessionEndedError } from '#/app/errors/failures';
import { userSignOutMutation } from '#/operations/user/User';
import { appUtil } from './appUtil';

const signOut = (environment: IEnvironment) =>
  new Promise<void>((resolve, reject) => {
    commitMutation<UserSignOutMutation>(environment, {
      mutation: userSignOutMutation,
      variables: {},
      onCompleted: (_, errors) =>
        errors?.length ? reject(new FaultyAnswerError(errors[0]?.message)) : resolve(),
      onError: reject,
    });
  });

/** `[logout, isLoading]`. When the server can't be told, the user stays signed in. */
export const useLogout = () => {
  const environment = useRelayEnvironment();
  const [isLoading, setIsLoading] = useState(false);
  const underWay = useRef<Promise<void>>(undefined);

  const run = async () => {
    setIsLoading(true);
    try {
      await signOut(environment);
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
