import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { ImageSourcePropType } from 'react-native';
import { ButtonPair } from '../../../ui/buttons/ButtonPair';
import { MineralAnimatedInfoBox } from '../../../ui/currency/MineralAnimatedInfoBox';
import { PopupCard } from '../../../ui/popups/PopupCard';
import { Typography } from '../../../ui/text/Typography';
import { ObjetImage } from '../../petRoom/ObjetImage';

type Props = {
  mainTitle?: string;
  title: string;
  description: string;
  source: ImageSourcePropType;
  /** The price in pebbles. */
  amount: number;
  isPebblesLacked: boolean;
  onConfirm: () => void;
  onClose: () => void;
  renderExternalNavigationLink: () => ReactNode;
};

export function ItemPurchasePopupBox({
  mainTitle,
  title,
  description,
  source,
  amount,
  isPebblesLacked,
  onConfirm,
  onClose,
  renderExternalNavigationLink,
}: Props) {
  const { t } = useTranslation();
  return (
    <PopupCard>
      {mainTitle && <Typography variant="title3Bold">{mainTitle}</Typography>}
      <ObjetImage source={{ image: source }} width={90} height={90} />
      <Typography variant="title3Bold" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body2Regular">{description}</Typography>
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
      {renderExternalNavigationLink()}
    </PopupCard>
  );
}

const styles = {
  title: { marginTop: 10, marginBottom: 5 },
  price: { marginVertical: 10 },
} as const;
