/*
 * Shows what is granted and one confirm button, and starts the flight of pebbles or rubies when
 * that button is pressed. A counted press tells the caller and then runs the flight through a ref
 * that MineralOfferAnimatedBox passes on. The end of the flight comes back through onEndAnimation,
 * on which MineralConfirmModal closes.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { useFirstPress } from '#/ui/hooks/useFirstPress';
import { PopupCard } from '#/ui/popups/PopupCard';
import { TextLines } from '#/ui/text/TextLines';
import { Typography } from '#/ui/text/Typography';
import type { FlightHandle } from './AnimatedMineral';
import { MineralOfferAnimatedBox } from './MineralOfferAnimatedBox';

export type MineralConfirmPopupBoxProps = {
  amount: number;
  title?: string;
  description?: string;
  /** "ruby" for rubies, pebbles otherwise. */
  currencyUsed?: string;
  onPressConfirm?: () => void;
  /** The last of the flying pebbles has landed. */
  onEndAnimation?: () => void;
};

/**
 * Measured from the last press that counted: one after 1,900 ms is dropped, one after 2,000 ms
 * counts again.
 */
const NEXT_PRESS_MS = 2_000;

/** The card that grants pebbles or rubies. */
export function MineralConfirmPopupBox({
  amount,
  title,
  description,
  currencyUsed,
  onPressConfirm,
  onEndAnimation,
}: MineralConfirmPopupBoxProps) {
  const { t } = useTranslation();
  const flight = useRef<FlightHandle>(null);
  const firstPress = useFirstPress(NEXT_PRESS_MS);
  const confirm = () =>
    firstPress(() => {
      // The caller is told before the flight starts, so its work does not wait for the animation
      // or depend on a flight handle being there.
      onPressConfirm?.();
      flight.current?.run();
    });

  return (
    <PopupCard style={styles.card}>
      <Typography variant="title3Bold">{title || t('sp0316.title')}</Typography>
      <MineralOfferAnimatedBox
        ref={flight}
        amount={amount}
        currencyUsed={currencyUsed}
        onEndAnimation={onEndAnimation}
      />
      <View style={styles.description}>
        <TextLines variant="body2Regular">{description || t('sp0316.description')}</TextLines>
      </View>
      <Button title={t('sp0316.confirm')} onPress={confirm} />
    </PopupCard>
  );
}

const styles = {
  card: { height: 270, justifyContent: 'space-between', paddingHorizontal: 0 },
  description: { paddingHorizontal: 30 },
} as const;
