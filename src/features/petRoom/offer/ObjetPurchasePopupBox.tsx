import { ObjetImage, type ObjetSource } from '#/features/petRoom/ObjetImage';
import { OfferFooter, type OfferFooterProps } from '#/features/purse/OfferFooter';
import { PopupCard } from '#/ui/popups/PopupCard';
import { Typography } from '#/ui/text/Typography';

type Props = OfferFooterProps & {
  mainTitle?: string;
  title: string;
  description: string;
  source: ObjetSource;
};

/** Offers one piece of furniture. */
export function ObjetPurchasePopupBox({ mainTitle, title, description, source, ...footer }: Props) {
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
      <OfferFooter {...footer} />
    </PopupCard>
  );
}

const styles = {
  card: { paddingVertical: 26 },
  picture: { marginTop: 20, marginBottom: 12 },
  description: { marginTop: 8 },
} as const;
