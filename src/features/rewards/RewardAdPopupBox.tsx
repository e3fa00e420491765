/*
 * Draws the offer of the day's pebbles with two ways out: an ad for more, or skipping. The ad is
 * left to the parent through `onPressAd`, while a skip is remembered here and sets the pebbles
 * flying. `onEndAnimation` then tells the parent that the flight is over.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButtonMediumPrimary } from '#/ui/buttons/IconButtonMediumPrimary';
import { TextButton } from '#/ui/buttons/TextButton';
import type { FlightHandle } from '#/ui/currency/AnimatedMineral';
import { MineralOfferAnimatedBox } from '#/ui/currency/MineralOfferAnimatedBox';
import { ICONS } from '#/ui/pictures/icons';
import { PopupCard } from '#/ui/popups/PopupCard';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = {
  amount: number;
  onPressAd: () => void;
  onPressSkip: () => void;
  /** The last of the flying pebbles has landed. */
  onEndAnimation: () => void;
  /**
   * Shows the ad button as loading but does not disable it; that is what `disableAdButton` is for.
   */
  isAdLoading?: boolean;
  disableAdButton?: boolean;
};

/** The day's pebbles, or more of them for an ad. */
export function RewardAdPopupBox({
  amount,
  onPressAd,
  onPressSkip,
  onEndAnimation,
  isAdLoading = false,
  disableAdButton = false,
}: Props) {
  const { t } = useTranslation();
  const { mono800 } = usePairloTheme().theme.main.colors;
  // Is not set back while the box is mounted, so a new offer needs a new mount.
  const [isSkipped, setIsSkipped] = useState(false);
  const flight = useRef<FlightHandle>(null);

  return (
    <PopupCard style={styles.card}>
      <Typography variant="title3Bold" role="heading">
        {t('sp0315.title')}
      </Typography>
      <MineralOfferAnimatedBox ref={flight} amount={amount} onEndAnimation={onEndAnimation} />
      <Typography variant="body2Regular" style={styles.description}>
        {t('sp0315.description')}
      </Typography>
      <IconButtonMediumPrimary
        width={160}
        iconProps={{ source: ICONS.AD2 }}
        title={t('sp0315.adButton')}
        isLoading={isAdLoading}
        disabled={disableAdButton || isSkipped}
        onPress={onPressAd}
      />
      <TextButton
        title={t('sp0315.skip')}
        textVariant="body1Regular"
        styles={{ text: { color: mono800 } }}
        disabled={isSkipped}
        onPress={() => {
          // Both buttons are disabled from here on, so neither an ad nor a second skip can follow.
          // The parent hears of the skip before the flight starts, and so can send its request
          // while the pebbles are in the air.
          setIsSkipped(true);
          onPressSkip();
          flight.current?.run();
        }}
      />
    </PopupCard>
  );
}

const styles = {
  card: { height: 322, justifyContent: 'space-between', paddingHorizontal: 0 },
  description: { paddingHorizontal: 12 },
} as const;
