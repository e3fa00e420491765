/*
 * Shows one outfit in a popup with its moving picture, tier badge and description. Title and
 * description are sanitized before they are drawn. Confirming and going back both call the same
 * handler, so the parent has one way of closing to deal with.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetSkinInfoFragment$key } from '#/__generated__/PetSkinInfoFragment.graphql';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { petskinInfoFragment } from '#/operations/petSkin/PetSkin';
import { Button } from '#/ui/buttons/Button';
import { PopupCard } from '#/ui/popups/PopupCard';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Typography } from '#/ui/text/Typography';
import { stringUtil } from '#/utils/stringUtil';
import { PetSkinTierBadge } from './PetSkinTierBadge';

type Props = {
  /**
   * Null while no outfit is chosen. The popup needs both a key and isVisible; clearing the key
   * removes it at once, whatever isVisible says.
   */
  fragmentKey: PetSkinInfoFragment$key | null;
  isVisible: boolean;
  onPressConfirm: () => void;
};

/** A closer look at one outfit. */
export function PetSkinPreviewPopup({ fragmentKey, isVisible, onPressConfirm }: Props) {
  const { t } = useTranslation();
  const outfit = useFragment(petskinInfoFragment, fragmentKey);
  // Stands after the hooks, so their order is the same with and without an outfit.
  if (!outfit) return null;
  const title = stringUtil.sanitize(outfit.title);
  // The sheet is keyed by the outfit's id, so another outfit mounts a new one and no playing state
  // is carried over from the last.
  return (
    <PopupModal label={title} visible={isVisible} onBack={onPressConfirm}>
      <PopupCard style={styles.card}>
        <Typography variant="title3Bold">{title}</Typography>
        <View style={styles.pet}>
          <PetSkinSpriteSheet
            key={outfit.id}
            fragmentKey={outfit.spriteDetailStatus.status2}
            width={130}
          />
          <PetSkinTierBadge tier={outfit.tier} style={styles.badge} />
        </View>
        <Typography variant="body2Regular">{stringUtil.sanitize(outfit.description)}</Typography>
        <Button size="medium" width={160} title={t('common.confirm')} onPress={onPressConfirm} />
      </PopupCard>
    </PopupModal>
  );
}

const styles = {
  card: { gap: 20, paddingVertical: 24 },
  // Its place while the picture is on its way.
  pet: { width: 130, height: 130 },
  badge: { position: 'absolute', top: -10, left: -20, width: 35, height: 35 },
} as const;
