import type { ImageSourcePropType } from 'react-native';
import { ObjetImage } from '#/features/petRoom/ObjetImage';
import { OfferFooter, type OfferFooterProps } from '#/features/purse/OfferFooter';
import { PopupCard } from '#/ui/popups/PopupCard';
import { Typography } from '#/ui/text/Typography';

type Props = OfferFooterProps & {
  mainTitle?: string;
  title: string;
  description: string;
  source: ImageSourcePropType;
};

export function ItemPurchasePopupBox({ mainTitle, title, description, source, ...footer }: Props) {
  return (
    <PopupCard>
      {mainTitle && <Typography variant="title3Bold">{mainTitle}</Typography>}
      <ObjetImage source={{ image: source }} width={90} height={90} />
      <Typography variant="title3Bold" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body2Regular">{description}</Typography>
      <OfferFooter {...footer} />
    </PopupCard>
  );
}

const styles = { title: { marginTop: 10, marginBottom: 5 } } as const;
