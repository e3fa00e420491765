/*
 * Draws one card of a wardrobe's grid: a tier background, the outfit's thumbnail, its title and a
 * tier badge. The fragment key is read in two steps, first the bundle entry with its owned flag,
 * then the outfit inside it. A press hands the outfit's own key back to the parent, which can open
 * a preview from it without this card knowing about popups.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetSkinBundleItemFragment$key } from '#/__generated__/PetSkinBundleItemFragment.graphql';
import type { PetSkinInfoFragment$key } from '#/__generated__/PetSkinInfoFragment.graphql';
import { PetSkinTierBadge } from '#/features/petSkins/PetSkinTierBadge';
import { usePrefetchedSheet } from '#/features/petSkins/usePrefetchedSheet';
import { petskinInfoFragment } from '#/operations/petSkin/PetSkin';
import { petSkinBundleItemFragment } from '#/operations/petSkinBundle/PetSkinBundle';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/petSkins';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import { stringUtil } from '#/utils/stringUtil';

type Props = {
  fragmentKey: PetSkinBundleItemFragment$key;
  onPress: (outfit: PetSkinInfoFragment$key) => void;
};

/** One of the outfits that a draw can bring. */
export function BundleItemBox({ fragmentKey, onPress }: Props) {
  const { t } = useTranslation();
  const { hasOwned, item } = useFragment(petSkinBundleItemFragment, fragmentKey);
  // The entry's item is itself a fragment key, so it serves twice: here to read the outfit, and
  // unread as the argument of onPress.
  const outfit = useFragment<PetSkinInfoFragment$key>(petskinInfoFragment, item);
  usePrefetchedSheet(outfit.spriteDetailStatus.status2);
  const title = stringUtil.sanitize(outfit.title);
  // Tier S gets its own background; every other tier shares the B one.
  const isRarest = outfit.tier === 'S';
  // The word replaces the title on an owned card, while the aria-label keeps both, so "Raincoat"
  // is announced as "Raincoat, " plus this word.
  const owned = t('petSkin.ownedListTab');
  return (
    <Touchable
      onPress={() => onPress(item)}
      activeOpacity={0.6}
      aria-label={hasOwned ? `${title}, ${owned}` : title}
      style={styles.card}
    >
      <Picture
        source={isRarest ? IMAGES.BACKGROUND_PETSKIN_S_TIER : IMAGES.BACKGROUND_PETSKIN_B_TIER}
        style={[StyleSheet.absoluteFill, styles.paper]}
      />
      <View style={[styles.content, hasOwned && styles.owned]}>
        <Picture source={{ uri: outfit.thumbnailImgUrl }} style={styles.thumbnail} />
        <View style={styles.text}>
          <Typography variant="itemBody" numberOfLines={2}>
            {hasOwned ? owned : title}
          </Typography>
        </View>
      </View>
      {hasOwned && <Picture source={IMAGES.PETSKIN_OWNED_MARK} style={styles.mark} />}
      <PetSkinTierBadge tier={outfit.tier} style={styles.badge} />
    </Touchable>
  );
}

/**
 * Only the content fades to half opacity when owned; the mark and the badge are its siblings and
 * stay at full strength. A card 90 wide is 120 high, and its thumbnail is 59.4 wide, just under
 * the cap of 60.
 */
const styles = {
  card: { flex: 1, aspectRatio: 3 / 4, marginHorizontal: 1, marginBottom: 7 },
  paper: { width: '100%', height: '100%', borderRadius: 8 },
  content: { flex: 1, alignItems: 'center', paddingTop: 13, paddingBottom: 8 },
  owned: { opacity: 0.5 },
  // 60 on the design's width; narrower cards need the room for two lines.
  thumbnail: { width: '66%', maxWidth: 60, aspectRatio: 1 },
  text: { flex: 1, justifyContent: 'center', paddingHorizontal: 6 },
  mark: { position: 'absolute', top: '20%', right: '4%', width: 34, height: 34 },
  badge: { position: 'absolute', top: 5, left: 5, width: 32, height: 32 },
} as const;
