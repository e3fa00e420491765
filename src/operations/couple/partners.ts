type User = { readonly subset: { readonly __typename: string; readonly nickname?: string } };

/** Somebody who has finished signing up and hasn't left. */
export const isActiveUser = (user?: User | null) => user?.subset.__typename === 'ActiveUserSubset';

export const getNickname = (user?: User | null) =>
  (isActiveUser(user) && user?.subset.nickname) || '';
