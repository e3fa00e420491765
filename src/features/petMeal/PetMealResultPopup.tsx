/*
 * Shows the picture and the words for one of three results, with the pebbles won and two ways on:
 * another meal, or out. Neither button goes on at once. A press notes what is to follow in a ref
 * and, through firstPress, counts the pebbles and sends them flying; when that animation ends, the
 * noted step is run. The caller does the counting and the leaving through the callbacks that it
 * passes in.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { TextButton } from '#/ui/buttons/TextButton';
import type { FlightHandle } from '#/ui/currency/AnimatedMineral';
import { MineralOfferAnimatedBox } from '#/ui/currency/MineralOfferAnimatedBox';
import { useFirstPress } from '#/ui/hooks/useFirstPress';
import { IMAGES } from '#/ui/pictures/petMeal';
import { PopupCard } from '#/ui/popups/PopupCard';
import { PopupView } from '#/ui/popups/PopupView';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { PetMealRepeatButton } from './PetMealRepeatButton';
import type { PetMealType } from './petMealResults';

const NEXT_REWARD_MS = 2_000;

/**
 * Translation keys and pictures by result. It needs an entry for each PetMealType, since the
 * lookup below has no fallback and would throw while rendering.
 */
const RESULTS = {
  fail: {
    title: 'petMeal.failTitle',
    description: 'petMeal.failDescription',
    imageSource: IMAGES.PET_MEAL_FAIL,
  },
  success: {
    title: 'petMeal.successTitle',
    description: 'petMeal.successDescription',
    imageSource: IMAGES.PET_MEAL_SUCCESS,
  },
  jackpot: {
    title: 'petMeal.jackpotTitle',
    description: 'petMeal.jackpotDescription',
    imageSource: IMAGES.PET_MEAL_JACKPOT,
  },
} as const;

type Props = {
  isVisible: boolean;
  petMealType: PetMealType;
  /** Pebbles won. */
  amount: number;
  currencyUsed: string;
  onUpdatePebble: (amount: number) => void;
  onRepeat: () => void;
  onSkip: () => void;
};

/** How the pet liked its meal. Either way out takes the pebbles, and until they have landed the last choice counts. */
export function PetMealResultPopup({
  isVisible,
  petMealType,
  amount,
  currencyUsed,
  onUpdatePebble,
  onRepeat,
  onSkip,
}: Props) {
  const { t } = useTranslation();
  const { mono800 } = usePairloTheme().theme.main.colors;
  const { title, description, imageSource } = RESULTS[petMealType];
  // What the latest press asked for. Being a ref, it can change during the flight without a
  // render, and onEndAnimation still finds the newest one.
  const choice = useRef<() => void>(undefined);
  const flight = useRef<FlightHandle>(null);
  const firstPress = useFirstPress(NEXT_REWARD_MS);

  // Called while rendering, it returns the handler for a button.
  const choose = (next: () => void) => () => {
    // Stands outside firstPress, so that it is noted even when that one doesn't run its callback.
    // If repeat is pressed and then skip while the pebbles fly, skip is what follows.
    choice.current = next;
    firstPress(() => {
      // Counted before the flight starts, so the pebbles don't depend on the animation reaching
      // its end.
      onUpdatePebble(amount);
      flight.current?.run();
    });
  };

  return (
    <PopupView visible={isVisible} label={t(title)}>
      <PopupCard style={styles.card}>
        <Typography variant="title4" role="heading">
          {t(title)}
        </Typography>
        <Picture source={imageSource} resizeMode="contain" style={styles.picture} />
        <Typography variant="body2Regular">{t(description)}</Typography>
        <View style={styles.amount}>
          <MineralOfferAnimatedBox
            ref={flight}
            amount={amount}
            currencyUsed={currencyUsed}
            onEndAnimation={() => choice.current?.()}
          />
        </View>
        <PetMealRepeatButton onPressConfirm={choose(onRepeat)} />
        <Typography variant="body3Regular" style={styles.note}>
          {t('petMeal.goldDescription')}
        </Typography>
        <TextButton
          title={t('petMeal.skip')}
          textVariant="body1Regular"
          styles={{ text: { color: mono800 } }}
          onPress={choose(onSkip)}
        />
      </PopupCard>
    </PopupView>
  );
}

const styles = {
  card: { flexShrink: 1, marginVertical: 10, paddingHorizontal: 10 },
  // 340 wide, it stands out at both sides, where it is empty. On low screens it gives way.
  picture: { flexShrink: 1, width: '108%', height: 220, marginTop: 14, marginBottom: 10 },
  amount: { marginTop: 16, marginBottom: 18 },
  note: { marginTop: 8, marginBottom: 16 },
} as const;
