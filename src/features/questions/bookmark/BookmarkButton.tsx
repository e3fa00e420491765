import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { useFragment } from 'react-relay';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { qnaFragment } from '#/operations/qna/Qna';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { useBookmarkUpdate } from './useBookmarkUpdate';

type Props = { qnaFragmentKey: QnaFragment$key; style?: StyleProp<ViewStyle> };

export function BookmarkButton({ qnaFragmentKey, style }: Props) {
  const { t } = useTranslation();
  const { isBookmarkAvailable } = useNewFeature().newFeaturesAvailable;
  const { id, title, number, isBookmarked } = useFragment(qnaFragment, qnaFragmentKey);
  const bookmark = useBookmarkUpdate();
  if (!isBookmarkAvailable) return null;

  const onPress = () => {
    if (bookmark.isUpdateInFlight) return;
    const question = { qnaId: id, qnaTitle: title, qnaNumber: number };
    if (isBookmarked) bookmark.removeQuestionFromBookmark(question);
    else bookmark.addQuestionToBookmark(question);
  };

  return (
    <>
      <IconButton
        source={isBookmarked ? ICONS.BOOKMARK_FILLED : ICONS.BOOKMARK}
        aria-label={t('common.save')}
        {...{ 'aria-pressed': isBookmarked }}
        onPress={onPress}
        style={style}
      />
      <PopupModal visible={bookmark.isBookmarkLimitReached} label={t('bookmark.limitTitle')}>
        <ConfirmPopupBox
          title={t('bookmark.limitTitle')}
          description={t('bookmark.limitDesc')}
          onPressConfirm={bookmark.handleCloseBookmarkLimit}
        />
      </PopupModal>
    </>
  );
}
