/*
 * Hangs a diary page on the wall: its chapter and order number pick the sprite, which is drawn
 * inside the frame picture of an Exhibit.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { CoupleDiaryFragment$key } from '#/__generated__/CoupleDiaryFragment.graphql';
import { DiarySprite } from '#/features/diary/card/DiarySprite';
import { DiaryUtil } from '#/features/diary/DiaryUtil';
import { useRoom } from '#/features/petRoom/roomContext';
import { coupleDiaryFragment } from '#/operations/coupleDiary/CoupleDiary';
import { IMAGES } from '#/ui/pictures/images';
import { Exhibit } from './Exhibit';

type Props = { fragmentKey: CoupleDiaryFragment$key; onPress: () => void };

/** The diary's chosen page in its frame. */
export function HomeDiaryBox({ fragmentKey, onPress }: Props) {
  const { t } = useTranslation();
  // Scales frame and page alike. At 1.5 the frame is 50 × 1.5 = 75 wide and the page 40 × 1.5 =
  // 60, so the border keeps its proportion.
  const { aspectRatio } = useRoom();
  const page = useFragment(coupleDiaryFragment, fragmentKey);
  // When this finds no sprite, nothing is hung, not even the empty frame.
  const sprite = DiaryUtil.getSpriteImage({ chapter: page.chapterNumber, order: page.orderNumber });
  return (
    sprite && (
      <Exhibit
        source={IMAGES.DIARY_HOME_FRAME}
        label={t('sp1101.diaryItem')}
        left={10}
        onPress={onPress}
        aspectRatio={aspectRatio}
      >
        <DiarySprite key={page.id} sprite={sprite} level={page.level} width={40 * aspectRatio} />
      </Exhibit>
    )
  );
}
