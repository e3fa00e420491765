/*
 * Wraps the user update mutation for edit pages that change the profile. A successful save is
 * tracked with the caller's event before the page closes, while a failure goes to explainFailure
 * and leaves the page open with its input.
 */
import { useNavigation } from '@react-navigation/native';
import type {
  UpdateUserInput,
  UserUpdateMutation,
} from '#/__generated__/UserUpdateMutation.graphql';
import type { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { userUpdateMutation } from '#/operations/user/User';

/** `[save, isSaving]`: changes one thing about the user and closes the page once it is saved. */
export const useProfileUpdate = (savedEvent: EventKey) => {
  const navigation = useNavigation();
  const [updateUser, isSaving] = useMutation<UserUpdateMutation>(userUpdateMutation);

  const save = (input: UpdateUserInput) =>
    updateUser({
      variables: { input },
      // The response is not read, so a null updateUser still counts as saved.
      onCompleted() {
        track(savedEvent);
        // The user may have left while the save was under way; going back then would close
        // whichever page is in front now.
        if (navigation.isFocused()) navigation.goBack();
      },
      onError: explainFailure(),
    });
  return [save, isSaving] as const;
};
