/*
 * Closes an offer with its price, a pair of buttons and an optional link below them. The parent
 * decides whether the pebbles suffice; nothing is compared here.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { MineralAnimatedInfoBox } from '#/ui/currency/MineralAnimatedInfoBox';

export type OfferFooterProps = {
  /** The price in pebbles. */
  amount: number;
  /**
   * Swaps the buy title for the one about lacking pebbles and disables that button, while closing
   * stays possible. The optional link is rendered either way, so the parent chooses when to pass
   * it.
   */
  isPebblesLacked: boolean;
  onConfirm: () => void;
  onClose: () => void;
  /** Stands below the buttons. */
  renderExternalNavigationLink?: () => ReactNode;
};

/** What an offer costs, and whether one takes it. */
export function OfferFooter({
  amount,
  isPebblesLacked,
  onConfirm,
  onClose,
  renderExternalNavigationLink,
}: OfferFooterProps) {
  const { t } = useTranslation();
  return (
    <>
      <MineralAnimatedInfoBox amount={amount} style={styles.price} />
      <ButtonPair
        width={140}
        left={{ title: t('common.close'), onPress: onClose }}
        right={{
          title: t(isPebblesLacked ? 'shop.pebbleLack' : 'shop.buy'),
          disabled: isPebblesLacked,
          onPress: onConfirm,
        }}
      />
      {renderExternalNavigationLink?.()}
    </>
  );
}

const styles = { price: { marginVertical: 10 } } as const;
