import { useNavigation } from '@react-navigation/native';
import type {
  UpdateUserInput,
  UserUpdateMutation,
} from '../../../__generated__/UserUpdateMutation.graphql';
import { analyticsHub } from '../../../app/analytics/analyticsHub';
import { ALL_CLIENTS } from '../../../app/analytics/clients';
import type { EventKey } from '../../../app/analytics/eventNames';
import { explainFailure } from '../../../app/errors/explainFailure';
import { useMutation } from '../../../app/graphql/useMutation';
import { userUpdateMutation } from '../../../operations/user/User';

/** `[save, isSaving]`: changes one thing about the user and closes the page once it is saved. */
export const useProfileUpdate = (savedEvent: EventKey) => {
  const navigation = useNavigation();
  const [updateUser, isSaving] = useMutation<UserUpdateMutation>(userUpdateMutation);

  const save = (input: UpdateUserInput) =>
    updateUser({
      variables: { input },
      onCompleted() {
        analyticsHub.track({ event: { key: savedEvent }, clients: ALL_CLIENTS });
        if (navigation.isFocused()) navigation.goBack();
      },
      onError: explainFailure(),
    });
  return [save, isSaving] as const;
};
