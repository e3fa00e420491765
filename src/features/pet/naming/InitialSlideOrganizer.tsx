/*
 * Opens the naming with a choice between leaving and going on. Whether there is a current name
 * decides on all four texts at once, so title, subtext and buttons can't get mixed up between
 * naming and renaming. Both buttons just call back, and the slide keeps no state.
 */
import { useTranslation } from 'react-i18next';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { InitialSideTemplate } from './InitialSideTemplate';

type Props = { currentName?: string; onLeave: () => void; onNext: () => void };

/** Pobby greets the two at its desk. */
export function InitialSlideOrganizer({ currentName, onLeave, onNext }: Props) {
  const { t } = useTranslation();
  // An empty name counts as none, just like an undefined one, and leads to the words for a first
  // name.
  const words = currentName
    ? {
        title: t('sp0310.titleFirstRename', { petName: currentName }),
        subtext: t('sp0310.subtextFirstRename'),
        leave: t('sp0310.buttonCancelName'),
        next: t('sp0310.buttonRegisterRename'),
      }
    : {
        title: t('sp0310.title'),
        subtext: t('sp0310.subtext'),
        leave: t('sp0310.buttonCancel'),
        next: t('sp0310.buttonRegisterName'),
      };
  return (
    <InitialSideTemplate
      title={words.title}
      subtext={words.subtext}
      buttons={
        <ButtonPair
          left={{ title: words.leave, onPress: onLeave }}
          right={{ title: words.next, onPress: onNext }}
        />
      }
    >
      <LoopingSprite sprite={SPRITE_IMAGES.PET_NAME_SET1} width={300} />
    </InitialSideTemplate>
  );
}
