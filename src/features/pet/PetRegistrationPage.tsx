/*
 * Leads through four slides, from the question to the finished entry, for a first name as well as
 * for a new one. The page owns the slide's number and the name typed, and the slides report back
 * through callbacks. Whether a petName came with the route decides between naming and renaming,
 * for the slides and for the request alike.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { coupleQuery } from '#/operations/couple/Couple';
import { LoadingView } from '#/ui/loading/LoadingView';
import { StepPager } from '#/ui/pager/StepPager';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { ConfirmSlideOrganizer } from './naming/ConfirmSlideOrganizer';
import { FinalSlideOrganizer } from './naming/FinalSlideOrganizer';
import { InitialSlideOrganizer } from './naming/InitialSlideOrganizer';
import { InputSlideOrganizer } from './naming/InputSlideOrganizer';
import { useRegistration } from './naming/useRegistration';

/**
 * The numbers are the positions of the slides among the pager's children, so both orders have to
 * change together.
 */
const SLIDES = { INITIAL: 0, INPUT: 1, CONFIRM: 2, FINAL: 3 } as const;

/** A visit to the registry, where Pobby writes the pet's name into its book. */
export function PetRegistrationPage() {
  const navigation = useNavigation();
  const { petName: currentName } = usePageParams(ScreenName.PET_REGISTRATION_PAGE) ?? {};
  // Never asks the server: the couple has to be in the store already, otherwise pet is undefined.
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {}, { fetchPolicy: 'store-only' });
  const pet = couple?.activePet.pet;
  const [slide, setSlide] = useState<number>(SLIDES.INITIAL);
  const [newName, setNewName] = useState<string>();
  const leave = () => navigation.goBack();
  const [register, isRegistering] = useRegistration({
    pet,
    isRenaming: Boolean(currentName),
    // The call can come after the user has gone elsewhere. Without the check for focus, going back
    // would then close a page that isn't this one.
    onTooLate: () => navigation.isFocused() && leave(),
  });

  // Swiping is off and the pager's own step changes are ignored, so the slides move only through
  // the callbacks below.
  return (
    <BackgroundImageView>
      <StepPager step={slide} onChangeStep={() => {}} canSwipe={false}>
        <InitialSlideOrganizer
          currentName={currentName}
          onLeave={leave}
          onNext={() => setSlide(SLIDES.INPUT)}
        />
        <InputSlideOrganizer
          pet={pet}
          currentName={currentName}
          isShown={slide === SLIDES.INPUT}
          onLeave={leave}
          onNext={(name) => {
            // Both updates land in one render, so the confirm slide never comes up with the name
            // before.
            setNewName(name);
            setSlide(SLIDES.CONFIRM);
          }}
        />
        <ConfirmSlideOrganizer
          pet={pet}
          isRenaming={Boolean(currentName)}
          newName={newName}
          onBack={() => setSlide(SLIDES.INPUT)}
          onLeave={leave}
          onRegister={() => {
            // The last slide is reached only through the callback handed to register; without a
            // name nothing is sent.
            if (newName) register(newName, () => setSlide(SLIDES.FINAL));
          }}
        />
        <FinalSlideOrganizer isRenaming={Boolean(currentName)} newName={newName} onLeave={leave} />
      </StepPager>
      <LoadingView visible={isRegistering} />
    </BackgroundImageView>
  );
}
