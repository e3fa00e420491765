/*
 * Covers the page with a special objet's sprite, its texts and the choice to close or to arrange.
 * Nothing is rendered until isVisible turns true, and the content is then mounted inside a fading
 * view. Both buttons only call back, so the caller decides when it goes.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ObjetImage } from '#/features/petRoom/ObjetImage';
import type { SpriteDetail } from '#/features/petRoom/PetSpaceObjet';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { FocusKeeper } from '#/ui/popups/FocusKeeper';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { DeliveryLayout } from './DeliveryLayout';

/**
 * Covers the picture, texts and buttons; the background and the header lie outside the fading
 * view.
 */
const FADE_MS = 1500;

type Props = {
  isVisible: boolean;
  /**
   * May be missing, as the caller reads it from an image that can be absent; ObjetImage then gets
   * a source with an undefined sprite.
   */
  spriteDetail?: SpriteDetail;
  title: string;
  description: string;
  onClose: () => void;
  onArrange: () => void;
};

/** A theme's gift, unpacked: nothing else is worth a look now. */
export function SpecialObjetTemplate({
  isVisible,
  spriteDetail,
  title,
  description,
  onClose,
  onArrange,
}: Props) {
  const { t } = useTranslation();
  // Stands after the hook because React needs the same hooks on every render. Returning null also
  // unmounts the content, so a later showing mounts it afresh.
  if (!isVisible) return null;
  return (
    <FocusKeeper label={title} style={[StyleSheet.absoluteFill, styles.above]}>
      <BackgroundImageView>
        <SubHeader title={LOGOTYPES.PAIRLO_LOGO} />
        <OpacityAnimatedView duration={FADE_MS}>
          <DeliveryLayout
            picture={<ObjetImage source={{ sprite: spriteDetail }} width={170} height={170} />}
            title={title}
            description={description}
          >
            <ButtonPair
              width={140}
              left={{ title: t('common.close'), onPress: onClose }}
              right={{ title: t('objet.arrange'), onPress: onArrange }}
            />
          </DeliveryLayout>
        </OpacityAnimatedView>
      </BackgroundImageView>
    </FocusKeeper>
  );
}

/**
 * Keeps the filling view above siblings that set no zIndex, whatever their order.
 */
const styles = { above: { zIndex: 1 } } as const;
