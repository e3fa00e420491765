/*
 * Shows one amount of pebbles with its price in rubies, and hands its own data back when pressed,
 * so one handler can serve all cards.
 */
import { useTranslation } from 'react-i18next';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';
import type { PebbleExchangeCardData } from './cards';
import { ResourceCard } from './ResourceCard';

type Props = { data: PebbleExchangeCardData; onPress?: (data: PebbleExchangeCardData) => void };

export function RubyExchangeItemCard({ data, onPress }: Props) {
  const { t } = useTranslation();
  // One scaled value for both sides keeps the ruby square.
  const size = useSized()(30);
  const { amount, exchangePrice, itemImage, resourceImage } = data;
  // Used for the label only. On the card the price is a ruby picture and a bare number, which
  // wouldn't tell a screen reader the currency.
  const price = t('cashShop.gemAmount', { amount: exchangePrice });
  return (
    <ResourceCard
      label={`${t('cashShop.pebbleAmount', { amount })}, ${price}`}
      itemImage={itemImage}
      resourceImage={resourceImage}
      amount={amount}
      onPress={() => onPress?.(data)}
    >
      <Picture source={IMAGES.RUBY} resizeMode="contain" style={{ width: size, height: size }} />
      <Typography variant="number4">{exchangePrice}</Typography>
    </ResourceCard>
  );
}
