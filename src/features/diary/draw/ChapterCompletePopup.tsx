import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IMAGES } from '#/ui/pictures/diary';
import { ConfirmImagePopupBox } from '#/ui/popups/ConfirmImagePopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { twoDigits } from '#/utils/twoDigits';

/** Says that a chapter is full, as the next one opens. */
export function ChapterCompletePopup({ openedChapter }: { openedChapter: number | null }) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(openedChapter !== null);
  const close = () => setIsVisible(false);
  const section = twoDigits((openedChapter ?? 1) - 1);
  const title = t('sp1201.newDiaryTitle', { section });
  return (
    <PopupModal visible={isVisible} label={title} onBack={close} isContentWhole>
      <ConfirmImagePopupBox
        title={title}
        source={IMAGES.DIARY_COMPLETE}
        description={t('sp1201.newDiaryDesc', { section })}
        onPressConfirm={close}
      />
    </PopupModal>
  );
}
