import { NoAnswerError } from '#/app/errors/failures';
import { commonUtils } from '#/utils/commonUtils';
import type { Middleware } from './network';

/**
 * What pays, earns or adds something, and must not do so twice because an answer was lost, and what deletes something,
 * which can't be done twice. Switches don't belong here, as the same press means something new each time, nor do pebbles
 * for an ad: who asks again has watched another.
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
  'PetNamingMutation',
  'PetRenameMutation',
  'PetSkinBundleGachaMutation',
  'PurchaseMembershipProductMutation',
  'PurchasePebbleProductMutation',
  'PurchaseRubyProductMutation',
  'UserFeedPetMealMutation',
  'UserGetAttendRewardMutation',
  'UserGetWelcomePebbleMutation',
]);

/**
 * Sends them with a key. Where no answer came, the next try carries the same one, and the server answers as it did the
 * first time. `onRepeated` runs then, since such an answer holds old balances.
 *
 * What the page knew of the thing can stand in the request's metadata: once it knows better, a press means another one.
 */
export const createOnceOnly = (onRepeated: () => void): Middleware => {
  const unanswered = new Map<string, string>();
  return (next) => async (request) => {
    const { operation, variables, cacheConfig, headers } = request;
    if (!ONCE_ONLY.has(operation.name)) return next(request);
    const change = JSON.stringify([operation.name, variables, cacheConfig.metadata]);
    const former = unanswered.get(change);
    const key = former ?? commonUtils.randomUUID();
    headers['Idempotency-Key'] = key;
    unanswered.delete(change);
    try {
      const response = await next(request);
      if (former) onRepeated();
      return response;
    } catch (error) {
      if (error instanceof NoAnswerError) unanswered.set(change, key);
      throw error;
    }
  };
};
