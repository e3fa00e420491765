import type { Environment } from 'relay-runtime';
import { refresh } from '#/app/graphql/refresh';
import { refreshHome } from '#/app/session/refreshHome';
import { itemsQuery } from '#/operations/item/Item';

/** Whatever has come of a ticket: what the couple has now, in the bag and in its purse. */
export const refreshBag = (environment: Environment) => {
  refresh(environment, itemsQuery, { input: { hasUsed: false } });
  refreshHome(environment);
};

/** The list of what was used is open beside the bag. */
export const refreshUsedItems = (environment: Environment) =>
  refresh(environment, itemsQuery, { input: { hasUsed: true } });
