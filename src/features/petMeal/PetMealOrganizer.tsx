/*
 * A press on the button either starts a rewarded ad or asks the server for a meal at once, and the
 * ad's reward leads to the same request. The served meal is put into state and shown in a popup,
 * whose repeat button runs the same start again while the popup stays open. Skipping, a failed
 * repeat and an unfinished ad all leave through one function, which hides the popup and refreshes
 * the home page. A ref remembers that a meal is owed, so that an earned ad or a lost answer
 * doesn't cost a second ad.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useRelayEnvironment } from 'react-relay';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { explainFailure } from '#/app/errors/explainFailure';
import { NoAnswerError } from '#/app/errors/failures';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { WayOut } from '#/app/errors/wayOut';
import { branch } from '#/app/routes/branch';
import { refreshHome } from '#/app/session/refreshHome';
import { useRewardedAd } from '#/features/ads/useRewardedAd';
import { Alert } from '#/platform/alert';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import { LoadingAnimation } from '#/ui/loading/LoadingAnimation';
import { LoadingView } from '#/ui/loading/LoadingView';
import { PopupModal } from '#/ui/popups/PopupModal';
import { checkPetMealSupportOS } from './checkPetMealSupportOS';
import { PetMealButton } from './PetMealButton';
import type { PetMeal } from './PetMealPopup';
import { useFeeding } from './useFeeding';
import {
  useAutoRefreshUserPetMealMetadataEffect,
  useNeedPetMealAd,
} from './useUserPetMealMetadata';

const AD_PROPERTIES = { ad_type: 'voluntary', previous_screen: 'feed_pet' };

const PetMealPopup = branch(async () => (await import('./PetMealPopup')).PetMealPopup);

/** The spoon, and the game that it starts: an ad if one is due, the meal, its result, and perhaps another meal. */
export function PetMealOrganizer() {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  useAutoRefreshUserPetMealMetadataEffect();
  const isAdNeeded = useNeedPetMealAd();
  const [hasBeenUsed, setHasBeenUsed] = useStoredBoolean(STORAGE.HAS_RANDOM_PET_MEAL_BEEN_USED);

  /** A meal was asked for that never came, and needs no ad any more. */
  const isMealOwed = useRef(false);

  // Cleared by the popup's onHide and not by endGame, so that the game isn't pulled out in the
  // same step that sets isPlaying to false.
  const [meal, setMeal] = useState<PetMeal>();
  const [isPlaying, setIsPlaying] = useState(false);
  const endGame = () => {
    setIsPlaying(false);
    // Not every way out counts the pebbles of the meal.
    refreshHome(environment);
  };

  const [feed, isFeeding] = useFeeding({
    onServed(served) {
      isMealOwed.current = false;
      setMeal(served);
      setIsPlaying(true);
    },
    onError(error) {
      // It may have been served, and the next press asks for the same one.
      if (error instanceof NoAnswerError) isMealOwed.current = true;
      // A failed repeat closes the popup too: its result has already been hidden, and the old meal
      // has nothing more to show.
      if (isPlaying) endGame();
      explainFailure()(error);
    },
  });

  const ad = useRewardedAd({
    adId: ADMOB_ID.ATTENDANCE_REWARDED_ID,
    properties: AD_PROPERTIES,
    loadsAhead: true,
    onRewarded() {
      // Set before the request goes out. If that fails for whatever reason, the next press goes
      // straight to feed(), and only a served meal clears the mark.
      isMealOwed.current = true;
      feed();
    },
    onClosed(isEarned) {
      // With a reward the request decides what comes next. An ad closed early ends the game, which
      // matters when it was started by the repeat button.
      if (isEarned) return;
      endGame();
      Alert.alert(t('errors.oops'), t('errors.petMealAdIncompleteTitle'));
    },
  });

  const startRandomPetMeal = () => {
    if (!hasBeenUsed) setHasBeenUsed(true);
    // Tested before the ad, so that nobody watches one for a game that can't be played here.
    if (!checkPetMealSupportOS()) {
      Alert.alert(t('petMeal.unsupportedOSTitle'), t('petMeal.unsupportedOSDescription'));
      return;
    }
    // Loads the popup's code while the ad or the request is still under way.
    PetMealPopup.prefetch();
    if (isAdNeeded && !isMealOwed.current) ad.watch();
    else feed();
  };

  return (
    <>
      <PetMealButton onPressPetMeal={startRandomPetMeal} />
      <PopupModal
        visible={isPlaying}
        label={t('petMeal.feed')}
        // It takes over from the loading animation in front of the dimmed page.
        duration={isPlaying ? 0 : 300}
        shade="transparent"
        onHide={() => setMeal(undefined)}
        isWide
      >
        <WayOut value={endGame}>
          <SuspenseOrganizer fallback={<LoadingView visible />} isWholePage>
            {meal && <PetMealPopup {...meal} onSkip={endGame} onRepeat={startRandomPetMeal} />}
          </SuspenseOrganizer>
        </WayOut>
      </PopupModal>
      {(isFeeding || ad.isLoading) && <LoadingPopup />}
      {ad.standIn}
    </>
  );
}

function LoadingPopup() {
  const { t } = useTranslation();
  return (
    <PopupModal visible label={t('reward.newsLoading')}>
      <LoadingAnimation />
    </PopupModal>
  );
}
