/*
 * Presents the outfit that was drawn, with its picture on a tier-coloured light, its texts and
 * buttons to close or draw again. It also reports the purchase, so mounting this view has an
 * effect beyond drawing. Whether another draw goes ahead is left to the parent through onRetry.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetSkinInfoFragment$key } from '#/__generated__/PetSkinInfoFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { PetSkinTierBadge } from '#/features/petSkins/PetSkinTierBadge';
import { petskinInfoFragment } from '#/operations/petSkin/PetSkin';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { PET_SKIN_SPRITES } from '#/ui/pictures/petSkins';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { plainIdOf } from '#/utils/plainIdOf';
import { stringUtil } from '#/utils/stringUtil';

type Props = {
  /**
   * Goes into the event as it is, so it must already be the plain id. The outfit's id is converted
   * here.
   */
  petSkinBundleId: string;
  fragmentKey: PetSkinInfoFragment$key;
  hasAllSkins: boolean;
  petSkinBundleCost: number;
  onClose: () => void;
  onRetry: () => void;
};

/** The new outfit, in a light that tells its tier. */
export function GachaResultTemplate({
  petSkinBundleId,
  fragmentKey,
  hasAllSkins,
  petSkinBundleCost,
  onClose,
  onRetry,
}: Props) {
  const { t } = useTranslation();
  const { id, tier, title, description, spriteDetailStatus } = useFragment(
    petskinInfoFragment,
    fragmentKey,
  );
  // Reports once for a given set of values: the dependencies are exactly what the event sends, so
  // an ordinary redraw does not report again. A change in one of them would, for example a new
  // petSkinBundleCost while the result is still open.
  useEffect(() => {
    track(EventKey.PETSKIN_PURCHASE_SUCCESS, {
      bundle_id: petSkinBundleId,
      petskin_id: plainIdOf(id),
      petskin_class: tier,
      purchase_price: petSkinBundleCost,
    });
  }, [petSkinBundleId, id, tier, petSkinBundleCost]);

  const { PET_SKIN_BACKGROUND_S, PET_SKIN_BACKGROUND_B } = PET_SKIN_SPRITES;
  // Tier A gets the same light as B; the badge is what sets it apart.
  const light = tier === 'S' ? PET_SKIN_BACKGROUND_S : PET_SKIN_BACKGROUND_B;
  // In the picture the light comes first, then the outfit, then the badge, since later siblings
  // are drawn on top. When hasAllSkins is set, the retry button stays visible but disabled.
  return (
    <FittedColumn minHeight={520}>
      <Space height={62} />
      <View style={styles.picture}>
        <LoopingSprite sprite={light} width={300} />
        <View style={styles.pet}>
          <PetSkinSpriteSheet fragmentKey={spriteDetailStatus.status1} width={220} />
        </View>
        <PetSkinTierBadge tier={tier} style={styles.badge} />
      </View>
      <Space height={36} />
      <View style={styles.texts}>
        <Typography variant="title1Bold">{stringUtil.sanitize(title)}</Typography>
        <Typography variant="body1Regular">{stringUtil.sanitize(description)}</Typography>
      </View>
      <Rest />
      <ButtonPair
        width={150}
        left={{ title: t('common.close'), onPress: onClose }}
        right={{ title: t('petSkin.gachaRetryButton'), onPress: onRetry, disabled: hasAllSkins }}
        style={styles.buttons}
      />
    </FittedColumn>
  );
}

/**
 * An outfit 220 wide in a picture of 300 leaves 80, so left: 40 centres it.
 */
const styles = {
  picture: { width: 300, height: 300 },
  pet: { position: 'absolute', left: 40, bottom: 14 },
  badge: { position: 'absolute', top: 18, left: 40, width: 50, height: 50 },
  texts: { alignItems: 'center', gap: 16, paddingHorizontal: 20 },
  buttons: { gap: 10, marginTop: 20, marginBottom: 24 },
} as const;
