/*
 * Shows the closed wardrobe as a looping picture that starts the draw when pressed. WardrobeScene
 * supplies the texts' frame and tells the picture how wide to be.
 */
import { useTranslation } from 'react-i18next';
import { Touchable } from '#/ui/buttons/Touchable';
import { PET_SKIN_SPRITES } from '#/ui/pictures/petSkins';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { commonUtils } from '#/utils/commonUtils';
import { WardrobeScene } from './WardrobeScene';

const { haptics } = commonUtils;

type Props = { disabled: boolean; onPressImage: () => void };

/** The wardrobe waits to be opened. */
export function GachaPendingTemplate({ disabled, onPressImage }: Props) {
  const { t } = useTranslation();
  return (
    <WardrobeScene
      title={t('petSkin.gachaPendingTemplateTitle')}
      description={t('petSkin.gachaPendingTemplateDesc')}
    >
      {(width) => (
        <Touchable
          disabled={disabled}
          activeOpacity={1}
          aria-label={t('petSkin.bundlePurchaseGachaButton')}
          onPress={() => {
            // The haptic tap is not awaited, so the draw starts without waiting for it. While
            // disabled is set neither happens, which keeps a second press from starting another
            // draw.
            haptics.impactAsync(haptics.ImpactFeedbackStyle.Medium);
            onPressImage();
          }}
        >
          <LoopingSprite sprite={PET_SKIN_SPRITES.PET_SKIN_GACHA_PENDING} width={width} />
        </Touchable>
      )}
    </WardrobeScene>
  );
}
