/*
 * Ends the naming with a looping sprite, words that hold the new name and a single button that
 * calls `onLeave`. The frame gets no `onBack`, so there is no back icon and the button is the only
 * way on that this slide offers.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '#/ui/buttons/Button';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { InitialSideTemplate } from './InitialSideTemplate';

type Props = { isRenaming: boolean; newName?: string; onLeave: () => void };

/** Pobby hands over the certificate. */
export function FinalSlideOrganizer({ isRenaming, newName: petName, onLeave }: Props) {
  const { t } = useTranslation();
  return (
    <InitialSideTemplate
      title={t(isRenaming ? 'sp0311.titleRename' : 'sp0311.titleName', { petName })}
      titleVariant="body1Bold"
      subtext={t(isRenaming ? 'sp0311.subtextRename' : 'sp0311.subtextName', { petName })}
      buttons={<Button title={t('common.confirm')} onPress={onLeave} />}
    >
      <LoopingSprite sprite={SPRITE_IMAGES.PET_NAME_SET2} width={300} />
    </InitialSideTemplate>
  );
}
