import { NoAnswerError } from '#/app/errors/failures';
import { onConnection } from '#/platform/connection';
import { commonUtils } from '#/utils/commonUtils';
import { digestOf } from '#/utils/digestOf';
import { askTwice } from './askTwice';
import { type Middleware, type NetworkRequest, TIME_LIMIT_MS } from './network';
import { unansweredChanges } from './unansweredChanges';

/**
 * What pays, earns or adds something, and must not do so twice because an answer was lost, and what deletes something,
 * which can't be done twice. Switches and edits don't belong here, as the same press means something new each time, nor
 * do pebbles for an ad: who asks again has watched another.
 */
const ONCE_ONLY = new Set([
  'CalendarCreateMutation',
  'CalendarDeleteMutation',
  'CommentCreateMutation',
  'CommentDeleteMutation',
  'CoupleDiaryDrawMutation',
  'CoupleMemoDeleteMutation',
  'ItemUsePebbleTicketMutation',
  'ItemUseQnaTicketMutation',
  'ItemUseRubyTicketMutation',
  'KinlogCreateKinlogDiaryMutation',
  'KinlogCreateKinlogPhotoMutation',
  'KinlogDeleteKinlogDiaryMutation',
  'KinlogDeleteKinlogPhotoMutation',
  'MemoWriteMutation',
  'ObjetBuyMutation',
  'OperationEventItemReceiveMutation',
  'PairloTimeTicketItemMutation',
  'PetSkinBundleGachaMutation',
  'PurchaseMembershipProductMutation',
  'PurchasePebbleProductMutation',
  'PurchaseRubyProductMutation',
  'UserFeedPetMealMutation',
  'UserGetAttendRewardMutation',
  'UserGetWelcomePebbleMutation',
]);

/** With the session, the server forgets its answers. */
const ENDS_SESSION = 'UserSignOutMutation';

/** What tells that two presses mean the same. It names the session, so that nobody else's press does. */
const namesOf = ({ operation, variables, cacheConfig }: NetworkRequest, session: string) => {
  const { form, ...known } = cacheConfig.metadata ?? {};
  const change = digestOf(JSON.stringify([session, operation.name, variables, known]));
  return typeof form === 'string' ? [form, change] : [change];
};

/**
 * Sends changes with a key, under which the server answers as it did the first time. So a change whose answer gets lost is
 * asked for once more. If nothing comes then either, `refresh` runs once the server can be reached, as nobody knows what
 * has come of it; and where `ONCE_ONLY` names the change, the next press carries the same key.
 *
 * The request's metadata can say more:
 * - what the page knew of the thing: once it knows better, a press means another one;
 * - `form`, the id of what is being written: then other words under the same key replace the former.
 */
export const createOnceOnly =
  (refresh: () => void): Middleware =>
  (next) =>
  async (request) => {
    const { operation, headers } = request;
    const session = headers.Authorization;
    const isRepeatable = operation.operationKind === 'mutation' && operation.name !== ENDS_SESSION;
    if (!session || !isRepeatable) return next(request);

    const { key, isRepeated } = ONCE_ONLY.has(operation.name)
      ? unansweredChanges.begin(namesOf(request, session))
      : { key: commonUtils.randomUUID(), isRepeated: false };
    headers['Idempotency-Key'] = key;
    let isOld = isRepeated;
    try {
      const response = await askTwice(TIME_LIMIT_MS, (limit, isSecond) => {
        isOld ||= isSecond;
        return next({ ...request, limit });
      });
      unansweredChanges.end(key);
      // It holds the balances of then, and the partner may have taken or brought pebbles meanwhile.
      if (isOld) refresh();
      return response;
    } catch (error) {
      if (error instanceof NoAnswerError) onConnection(refresh);
      // What was lost before is still there, whatever is refused now.
      else if (!isRepeated) unansweredChanges.end(key);
      throw error;
    }
  };
