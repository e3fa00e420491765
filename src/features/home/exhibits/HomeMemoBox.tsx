/*
 * Hangs the memo's picture on the wall as a button. The scale of 0.8 draws the 50-unit picture at
 * 40, while its layout box stays at 50.
 */
import { useTranslation } from 'react-i18next';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { IMAGES } from '#/ui/pictures/images';
import { Exhibit } from './Exhibit';

/** The chosen memo, too small to read. */
export function HomeMemoBox({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <PetSpace.OverLayer>
      <Exhibit
        source={IMAGES.MEMO_HOME_EXHIBIT}
        label={t('sp0801.memo')}
        right={65}
        scale={0.8}
        onPress={onPress}
      />
    </PetSpace.OverLayer>
  );
}
