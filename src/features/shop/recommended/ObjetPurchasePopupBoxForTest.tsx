/*
 * Lays out the offer of one piece of furniture as a popup card: title, theme, place in the room,
 * picture, description and the footer with the buttons. It keeps no state. The texts and the
 * picture come in as props, and whatever else is passed goes on to the footer untouched.
 */
import { useTranslation } from 'react-i18next';
import { ObjetImage, type ObjetSource } from '#/features/petRoom/ObjetImage';
import { placeName } from '#/features/petRoom/placeName';
import { OfferFooter, type OfferFooterProps } from '#/features/purse/OfferFooter';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { PopupCard } from '#/ui/popups/PopupCard';
import { Typography } from '#/ui/text/Typography';

/**
 * Joined with the footer's own props, so a new prop of the footer reaches it through the rest
 * spread without a change here.
 */
type Props = OfferFooterProps & {
  mainTitle: string;
  themeTitle: string;
  objetPosition: ObjetType;
  source: ObjetSource;
  description: string;
};

/** Offers a piece of furniture to somebody who doesn't come from its theme. */
export function ObjetPurchasePopupBoxForTest({
  mainTitle,
  themeTitle,
  objetPosition,
  source,
  description,
  ...footer
}: Props) {
  const { t } = useTranslation();
  return (
    <PopupCard>
      <Typography variant="title3Bold" style={styles.title}>
        {mainTitle}
      </Typography>
      <Fact label={t('shop.curationItemModalCategory2')} value={themeTitle} />
      <Fact label={t('shop.curationItemModalCategory1')} value={t(placeName(objetPosition))} />
      <ObjetImage
        source={source}
        width={90}
        height={90}
        shouldPlaySpriteImage={false}
        style={[styles.picture, source.sprite && styles.sprite]}
      />
      <Typography variant="body2Regular">{description}</Typography>
      <OfferFooter {...footer} />
    </PopupCard>
  );
}

/**
 * Label and value share one outer text, so they flow as a single line: "Theme" and "Forest" read
 * "Theme · Forest".
 */
function Fact({ label, value }: { label: string; value: string }) {
  return (
    <Typography variant="body2Regular">
      <Typography variant="body2Bold">{label}</Typography>
      {` · ${value}`}
    </Typography>
  );
}

/**
 * For a sprite, marginBottom wins over the vertical margin: 10 above and 15 below, in place of 10
 * on both sides.
 */
const styles = {
  title: { marginBottom: 4 },
  picture: { marginVertical: 10 },
  sprite: { marginBottom: 15 },
} as const;
