/*
 * Shows a draw's title and cost and asks the user to confirm or close. The popup keeps no state
 * and starts no draw itself: visibility, cost and the pebble shortage come in as props, and each
 * press goes straight back to the caller. When pebbles are short, the confirm button is disabled
 * and relabelled, and a text button to the exchange page appears below the pair.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { TextButton } from '#/ui/buttons/TextButton';
import { IMAGES } from '#/ui/pictures/petSkins';
import { PopupCard } from '#/ui/popups/PopupCard';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

/**
 * The cost is only displayed, never compared with a balance here. The caller has to work out
 * isMoreMineralNeeded itself and keep it in step with gachaCost.
 */
type Props = {
  title: string;
  isVisible: boolean;
  gachaCost: number;
  onPressCancel: () => void;
  onPressConfirm: () => void;
  /**
   * Reached only from the text button that isMoreMineralNeeded brings up, so pass the two
   * together.
   */
  onPressMoreMineral?: () => void;
  isMoreMineralNeeded?: boolean;
};

/** Asks before a draw. */
export function PetSkinGachaPopup({
  title,
  isVisible,
  gachaCost,
  onPressCancel,
  onPressConfirm,
  onPressMoreMineral,
  isMoreMineralNeeded = false,
}: Props) {
  const { t } = useTranslation();
  // One string serves as both the modal's label and the visible heading, which keeps the two the
  // same in every language.
  const heading = t('petSkin.bundlePurchaseTitle', { title });
  return (
    <PopupModal label={heading} visible={isVisible} onBack={onPressCancel}>
      <PopupCard style={styles.card}>
        <Picture source={IMAGES.PETSKIN_GACHA_KEY} style={styles.key} />
        <Typography variant="body1Bold">{heading}</Typography>
        <Typography variant="body2Regular">{t('petSkin.bundlePurchaseDesc')}</Typography>
        <View style={styles.price}>
          <Picture source={IMAGES.PEBBLE} style={styles.pebble} />
          <Typography variant="number4">{gachaCost}</Typography>
        </View>
        <ButtonPair
          width={150}
          left={{ title: t('common.close'), onPress: onPressCancel }}
          right={{
            title: t(isMoreMineralNeeded ? 'shop.pebbleLack' : 'petSkin.bundlePurchaseGachaButton'),
            disabled: isMoreMineralNeeded,
            onPress: onPressConfirm,
          }}
          style={styles.buttons}
        />
        {isMoreMineralNeeded && (
          <TextButton title={t('purchase.goExchangePage')} onPress={onPressMoreMineral} />
        )}
      </PopupCard>
    </PopupModal>
  );
}

const styles = {
  card: { gap: 10, paddingHorizontal: 8 },
  key: { width: 90, height: 90 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pebble: { width: 30, height: 30 },
  buttons: { gap: 10 },
} as const;
