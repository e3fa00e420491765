/*
 * Draws the card of a theme's special gift, which goes through secret, ready and owned. useGift
 * supplies the state and the picture; here they are turned into a name, a label and a press.
 * Ownership decides the title and the coloured badge, while readiness decides the picture
 * component and where a press leads.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import { ScreenName } from '#/app/routes/routeNames';
import { ObjetImage } from '#/features/petRoom/ObjetImage';
import { IMAGES } from '#/ui/pictures/shop';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';
import { AvailableImage } from './AvailableImage';
import { ObjetCard } from './ObjetCard';
import { useGift } from './useGift';

type Props = {
  fragmentKey: ObjetItemFragment$key;
  isPremium?: boolean;
  isGoldLabelVisible?: boolean;
  /** Shows it from close by. */
  onOpen: () => void;
};

/** The gift for a couple that owns everything else of the theme. */
export function ObjetSpecialItemBoxOrganizer({
  fragmentKey,
  isPremium = false,
  isGoldLabelVisible = false,
  onOpen,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const sized = useSized();
  const { title, hasOwned, source, isReady } = useGift(fragmentKey);
  // An owned gift shows its title, a ready one the question text, and one that is neither the
  // question mark. The card's label has no such third case and uses the question text for both
  // unowned states.
  const getName = () => {
    if (hasOwned) return title;
    return t(isReady ? 'sp1102.specialQuestionText' : 'sp1102.specialQuestionMark');
  };
  // Hands on the fragment key itself, not an id, so the purchase page gets a reference into the
  // Relay store.
  const unpack = () =>
    navigation.navigate(ScreenName.OBJET_PURCHASE_PAGE, {
      objetItemFragmentKey: fragmentKey,
      previousScreen: 'ObjetShopPage',
    });
  return (
    <ObjetCard
      label={hasOwned ? title : t('sp1102.specialQuestionText')}
      picture={
        isReady ? (
          <AvailableImage source={source} />
        ) : (
          <ObjetImage source={source} width={60} height={60} />
        )
      }
      name={getName()}
      gold={isGoldLabelVisible ? (isPremium ? 'free' : 'offered') : undefined}
      onPress={isReady ? unpack : onOpen}
    >
      <Picture
        source={hasOwned ? IMAGES.LABEL_UNIQUE : IMAGES.LABEL_UNIQUE_MONO}
        style={[styles.unique, { width: sized(48), height: sized(20) }]}
      />
    </ObjetCard>
  );
}

const styles = { unique: { position: 'absolute', right: -1, bottom: 3 } } as const;
