import { otherTabs } from '#/platform/otherTabs';
import type { Middleware } from './network';

/** What one tab has changed, the others load anew. */
export const tellOtherTabs: Middleware = (next) => async (request) => {
  try {
    return await next(request);
  } finally {
    if (request.operation.operationKind === 'mutation') otherTabs.tellOfChange();
  }
};
