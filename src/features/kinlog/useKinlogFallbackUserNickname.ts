import { useFragment, useLazyLoadQuery } from 'react-relay';
import type { UserMeFragment$key } from '#/__generated__/UserMeFragment.graphql';
import type { UserMeQuery } from '#/__generated__/UserMeQuery.graphql';
import { userMeFragment, userMeQuery } from '#/operations/user/User';

/** One's own name, for a list without an entry to read it from. */
export const useKinlogFallbackUserNickname = () => {
  const subset = useLazyLoadQuery<UserMeQuery>(userMeQuery, {}).me?.subset;
  const user = subset?.__typename === 'ActiveUserSubset' ? subset : null;
  return useFragment<UserMeFragment$key>(userMeFragment, user)?.nickname;
};
