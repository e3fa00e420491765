/*
 * Shows one ruby pack with its price in real money. While there is no price, a plain bar takes its
 * place and the label for screen readers says that the product is loading. The card can be pressed
 * in both states, and it is `RubyItemOperationBox` that keeps a pack without a price from being
 * bought.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { RubyPackCardData } from './cards';
import { ResourceCard } from './ResourceCard';

type Props = { data: RubyPackCardData; onPress?: (data: RubyPackCardData) => void };

export function RubyBuyItemCard({ data, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // An empty price counts as one still to come, both in the label and in the choice between text
  // and bar.
  const { resourceAmount: amount, localizedPrice, itemImage, resourceImage } = data;
  return (
    <ResourceCard
      label={`${t('cashShop.gemAmount', { amount })}, ${localizedPrice || t('cashShop.loadingRubyProduct')}`}
      itemImage={itemImage}
      resourceImage={resourceImage}
      amount={amount}
      onPress={() => onPress?.(data)}
    >
      {localizedPrice ? (
        <Typography variant="body1Bold" numberOfLines={1} style={{ color: colors.mono800 }}>
          {localizedPrice}
        </Typography>
      ) : (
        <View style={[styles.priceToCome, { backgroundColor: colors.mono200 }]} />
      )}
    </ResourceCard>
  );
}

/**
 * As large as the lowest block of the cards in `RubyTabSkeleton`.
 */
const styles = { priceToCome: { width: 75, height: 10, borderRadius: 5 } } as const;
