/*
 * Chooses what opens when a thing of a theme is looked at closely. A special gift goes to Gift;
 * other positions go to Piece, which shows an owned thing or an offer to buy it. Each branch is a
 * component of its own because they read their pictures through different hooks. Visibility and
 * closing pass through untouched.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { ObjetItemConditionFragment$data } from '#/__generated__/ObjetItemConditionFragment.graphql';
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import { ObjetOffer } from '#/features/petRoom/offer/ObjetOffer';
import { OwnedObjet } from '#/features/petRoom/offer/OwnedObjet';
import { useCommonPicture } from '#/features/petRoom/useCommonPicture';
import { objetItemFragment } from '#/operations/objet/Objet';
import { useGift } from './useGift';

const SCREEN = 'ObjetShopPage';

type Popup = { isVisible: boolean; onClose: () => void };

type Props = Popup & { objet: ObjetItemConditionFragment$data; eventType: string };

/** One thing of a theme, from close by. */
export function ThemePopup({ objet, eventType, ...popup }: Props) {
  // The event type goes to Piece alone, as the gift has no offer here that would need it.
  return objet.position === 'SPECIAL' ? (
    <Gift fragmentKey={objet} {...popup} />
  ) : (
    <Piece fragmentKey={objet} eventType={eventType} {...popup} />
  );
}

function Piece({
  fragmentKey,
  eventType,
  ...popup
}: Popup & { fragmentKey: ObjetItemFragment$key; eventType: string }) {
  const { hasOwned, theme, title, description, image } = useFragment(
    objetItemFragment,
    fragmentKey,
  );
  const source = useCommonPicture(image);
  return hasOwned ? (
    <OwnedObjet
      mainTitle={theme.title}
      title={title}
      description={description}
      source={source}
      previousScreen={SCREEN}
      {...popup}
    />
  ) : (
    <ObjetOffer
      objetFragmentKey={fragmentKey}
      eventType={eventType}
      previousScreen={SCREEN}
      {...popup}
    />
  );
}

function Gift({ fragmentKey, ...popup }: Popup & { fragmentKey: ObjetItemFragment$key }) {
  const { t } = useTranslation();
  const { hasOwned, isReady, title, description, source } = useGift(fragmentKey);
  // Owning or being ready is enough to lift the secret. With hasOwned false and isReady true the
  // real title already shows, whereas the card in the list still asks its question. The picture
  // comes from useGift in either case.
  const isSecret = !hasOwned && !isReady;
  return (
    <OwnedObjet
      title={isSecret ? t('sp1102.specialQuestionMark') : title}
      description={isSecret ? t('sp0307.specialObjetDescription') : description}
      source={source}
      shouldPlaySpriteImage
      previousScreen={SCREEN}
      {...popup}
    />
  );
}
