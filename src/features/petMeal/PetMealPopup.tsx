/*
 * Plays the meal's animation, answers its events with haptics, and lays the result over it once
 * the animation has completed. A timer runs alongside: every other event starts it anew, and after
 * 30 seconds of silence, or on an error, the result is shown all the same. The tutorial holds up
 * both the animation and the timer. From the result, onSkip or onRepeat gives control back to the
 * caller, and a repeated meal comes in as new props, so what belongs to one meal must be reset
 * here.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { errorUtils } from '#/app/errors/errorUtils';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { coupleInfoFragment, coupleQuery } from '#/operations/couple/Couple';
import { IconButton } from '#/ui/buttons/IconButton';
import { MineralAnimatedButton } from '#/ui/currency/MineralAnimatedButton';
import { BasicHeader } from '#/ui/headers/BasicHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { commonUtils } from '#/utils/commonUtils';
import { PetMealAnimated, type PetMealEvent } from './PetMealAnimated';
import { PetMealResultPopup } from './PetMealResultPopup';
import { PetMealTutorialPopup } from './PetMealTutorialPopup';
import type { PetMealRequest } from './petMealFile';
import { getPetMealPebbleAmount } from './petMealResults';
import { triggerContinuousHaptics } from './triggerContinuousHaptics';

const { haptics } = commonUtils;
const SILENCE_MS = 30_000;

const giveImpact = () => haptics.impactAsync(haptics.ImpactFeedbackStyle.Heavy);
/**
 * Events without an entry give no haptics; the optional call in onEvent passes over them.
 */
const FEEDBACK: Partial<Record<PetMealEvent, () => Promise<void>>> = {
  FAIL_EFFECT: giveImpact,
  SUCCESS_EFFECT: giveImpact,
  JACKPOT_EFFECT: () => triggerContinuousHaptics({ duration: 500, interval: 100 }),
  STOP: () => haptics.notificationAsync(haptics.NotificationFeedbackType.Success),
};

export type PetMeal = PetMealRequest & {
  /**
   * New for each served meal, even if the same variant comes twice. The waiting effect depends on
   * it to notice a repeat.
   */
  petMealId: string;
  /** Counts the pebbles that it has brought. */
  onUpdatePebble: (amount: number) => void;
};

type Props = PetMeal & {
  onSkip: () => void;
  onRepeat: () => void;
};

/** The game. Its result is its only way out, so that one shows whatever becomes of the animation. */
export function PetMealPopup({ onSkip, onRepeat, onUpdatePebble, ...meal }: Props) {
  const { t } = useTranslation();
  // Reads only what the store already holds and never asks the network, so the header can't
  // suspend the game for a fetch. Later writes to the store still reach it.
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {}, { fetchPolicy: 'store-only' });
  const info = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  // Isn't reset between meals, so once the first one has started the header stays through the
  // repeats.
  const [hasStarted, setHasStarted] = useState(false);
  const [isTutorialVisible, setIsTutorialVisible] = useState(false);
  const [isResultVisible, setIsResultVisible] = useState(false);

  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);
  // May be called more than once for a meal, say by an error after the end; the second call
  // changes nothing.
  const showResult = () => {
    clearTimeout(patience.current);
    setIsResultVisible(true);
  };
  // Clearing first keeps it to one timer. If the last event comes at 10 seconds, the result is
  // forced at 40.
  const waitForNews = () => {
    clearTimeout(patience.current);
    patience.current = setTimeout(showResult, SILENCE_MS);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each meal is waited for anew.
  useEffect(() => {
    waitForNews();
    // Runs on a new meal as well as on unmounting. Without it the timer of the former meal could
    // open the result in the middle of the next one.
    return () => clearTimeout(patience.current);
  }, [meal.petMealId]);

  const onEvent = (event: PetMealEvent) => {
    FEEDBACK[event]?.();
    if (event === 'COMPLETED') showResult();
    else waitForNews();
  };

  // The dishes wait for those who read how to stop them.
  const openTutorial = () => {
    // Otherwise the result would come up over the tutorial for anybody who reads longer than the
    // timer runs.
    clearTimeout(patience.current);
    setIsTutorialVisible(true);
  };
  const closeTutorial = () => {
    setIsTutorialVisible(false);
    // The result may have come up meanwhile through an error, and then there is nothing left to
    // wait for. Otherwise the wait starts from the full 30 seconds.
    if (!isResultVisible) waitForNews();
  };

  return (
    <>
      <PetMealAnimated
        {...meal}
        isPaused={isTutorialVisible}
        renderLoadingAnimation={() => <LoadingView visible={!isResultVisible} />}
        onStart={() => setHasStarted(true)}
        onEvent={onEvent}
        onError={(error) => {
          // Reported, and then treated like the end of the animation: the meal has been served,
          // and its pebbles can only be taken from the result.
          errorUtils.capture({ error, message: 'pet meal animation' });
          showResult();
        }}
      />
      {/* Without the game's picture it would lie over the home page's own. */}
      <View pointerEvents="box-none" style={[styles.header, !hasStarted && styles.hidden]}>
        <SafeAreaView edges={['top', 'left', 'right']} pointerEvents="box-none">
          <BasicHeader
            leftElement={
              <MineralAnimatedButton
                source={IMAGES.PEBBLE}
                amount={info?.pebble ?? 0}
                label={t('common.pebble')}
              />
            }
            rightElement={
              <IconButton
                source={ICONS.INFO}
                aria-label={t('petMeal.tutorialTitle')}
                onPress={openTutorial}
              />
            }
          />
        </SafeAreaView>
      </View>
      <PetMealResultPopup
        isVisible={isResultVisible}
        petMealType={meal.petMealType}
        amount={getPetMealPebbleAmount(meal.petMealType)}
        currencyUsed="pebble"
        onUpdatePebble={onUpdatePebble}
        onRepeat={() => {
          // Hidden before the caller is asked, because the next meal plays in this same component
          // and would otherwise start beneath the old result.
          setIsResultVisible(false);
          onRepeat();
        }}
        onSkip={() => {
          setIsResultVisible(false);
          onSkip();
        }}
      />
      <PetMealTutorialPopup isVisible={isTutorialVisible} onConfirm={closeTutorial} />
    </>
  );
}

const styles = {
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  hidden: { display: 'none' },
} as const;
