import { useTranslation } from 'react-i18next';
import { ShopPageTabName } from '#/app/routes/routeNames';
import { TextButton } from '#/ui/buttons/TextButton';
import { useShopTab } from './useShopTab';

/** Leads from an offer that costs too much to where pebbles come from. */
export function ResourcesLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { turnTo } = useShopTab();
  return (
    <TextButton
      title={t('purchase.goExchangePage')}
      textVariant="body1Regular"
      onPress={() => {
        onPress();
        turnTo(ShopPageTabName.MINERAL);
      }}
      style={styles.link}
    />
  );
}

const styles = { link: { marginTop: 16 } } as const;
