import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ButtonPair } from '../../../ui/buttons/ButtonPair';
import { MineralAnimatedInfoBox } from '../../../ui/currency/MineralAnimatedInfoBox';
import { PopupCard } from '../../../ui/popups/PopupCard';
import { Typography } from '../../../ui/text/Typography';
import { ObjetImage, type ObjetSource } from '../ObjetImage';

type Props = {
  mainTitle?: string;
  title: string;
  description: string;
  source: ObjetSource;
  /** In pebbles. */
  amount: number;
  isPebblesLacked: boolean;
  onConfirm: () => void;
  onClose: () => void;
  /** Stands below the buttons. */
  renderExternalNavigationLink?: () => ReactNode;
};

/** Offers one piece of furniture. */
export function ObjetPurchasePopupBox({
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
    <PopupCard style={styles.card}>
      {mainTitle ? <Typography variant="title3Bold">{mainTitle}</Typography> : null}
      <ObjetImage
        source={source}
        width={90}
        height={90}
        shouldPlaySpriteImage={false}
        style={styles.picture}
      />
      <Typography variant="title3Bold">{title}</Typography>
      <Typography variant="body2Regular" style={styles.description}>
        {description}
      </Typography>
      <MineralAnimatedInfoBox amount={amount} isHeader style={styles.price} />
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
    </PopupCard>
  );
}

const styles = {
  card: { paddingVertical: 26 },
  picture: { marginTop: 20, marginBottom: 12 },
  description: { marginTop: 8 },
  price: { marginVertical: 8 },
} as const;
