import type { UserResetMutation } from '#/__generated__/UserResetMutation.graphql';
import { errorUtils } from '#/app/errors/errorUtils';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { appUtil } from '#/app/session/appUtil';
import { useLogout } from '#/app/session/useLogout';
import { userResetMutation } from '#/operations/user/User';

/** `[part, isParting]`: gives up the couple and whatever the server knows of the user, then signs out. */
export const useParting = (onParted: () => void) => {
  const [resetUser, isResetting] = useMutation<UserResetMutation>(userResetMutation);
  const [logout, isLoggingOut] = useLogout();

  const signOut = async () => {
    try {
      // The session has nothing left to show, so it ends here even if the server can't be told.
      await logout().catch(appUtil.endSession);
    } catch (error) {
      errorUtils.capture({ error, message: 'parting error' });
    }
  };
  const part = () =>
    resetUser({
      variables: {},
      onCompleted() {
        onParted();
        signOut();
      },
      onError: explainFailure(),
    });
  return [part, isResetting || isLoggingOut] as const;
};
