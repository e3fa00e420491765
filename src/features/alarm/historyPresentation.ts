import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { ImageSourcePropType } from 'react-native';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';

/** Those that aren't named here have the house. */
const pictures: Record<string, ImageSourcePropType> = {
  ConnectCoupleHistorySubset: ICONS.OUR_PAGE,
  InitPairloTimeSubset: IMAGES.PAIRLO_TIME,
  UsePairloTimeTicketItemSubset: IMAGES.PAIRLO_TIME,
  CreateNextQnaHistorySubset: ICONS.LETTER,
  SaveQnaAnswerHistorySubset: ICONS.EDIT,
  CreateQnaCommentHistorySubset: ICONS.EDIT,
  DrawDiaryHistorySubset: ICONS.DIARY,
  DrawPetSkinHistorySubset: ICONS.CLOTH,
  WriteMemoHistorySubset: ICONS.EDIT,
  PurchasePebbleProductHistorySubset: ICONS.PEBBLE,
  PurchaseRubyProductHistorySubset: ICONS.RUBY,
  PurchaseObjetItemHistorySubset: ICONS.PETSPACE,
  ReceiveOperationEventItemSubset: ICONS.GIFT,
};

type Subset = { readonly __typename: string; readonly qnaId?: string };

const actionFor = ({ __typename, qnaId }: Subset): NavigationAction | undefined => {
  if (__typename === 'SaveQnaAnswerHistorySubset')
    return push(NavigatorName.QNA_STACK, {
      screen: ScreenName.QNA_SWIPE_LIST_PAGE,
      params: { startQnaId: qnaId },
    });
  if (__typename === 'CreateQnaCommentHistorySubset' && qnaId)
    return push(NavigatorName.QNA_STACK, {
      screen: ScreenName.QNA_COMMENT_PAGE,
      params: { qnaId, shouldRefresh: true },
    });
  if (__typename === 'DrawPetSkinHistorySubset')
    return CommonActions.navigate(ScreenName.PET_SKIN_CUSTOM_PAGE);
  if (__typename === 'PurchaseObjetItemHistorySubset')
    return CommonActions.navigate(ScreenName.PET_SPACE_CUSTOM_PAGE, {
      previousScreen: 'AlarmListPage',
    });
};

/** The picture of what has happened, and where it can be seen. */
export const historyPresentation = (subset: Subset) => ({
  icon: pictures[subset.__typename] ?? ICONS.HOME,
  action: actionFor(subset),
});
