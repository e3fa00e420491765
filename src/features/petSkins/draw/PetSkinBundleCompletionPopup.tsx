/*
 * Tells the couple that a bundle is complete, naming the bundle and the pet in the text.
 * Visibility belongs to the parent, and the confirm button reports back to it.
 */
import { useTranslation } from 'react-i18next';
import { IMAGES } from '#/ui/pictures/petSkins';
import { ConfirmImagePopupBox } from '#/ui/popups/ConfirmImagePopupBox';
import { PopupView } from '#/ui/popups/PopupView';

type Props = {
  /**
   * Inserted into the description as given, so the caller sanitizes it and supplies a fallback for
   * a missing pet name.
   */
  bundleTitle: string;
  petName: string;
  isVisible: boolean;
  onPressConfirm: () => void;
};

/** The wardrobe is empty, and everybody is dressed. */
export function PetSkinBundleCompletionPopup({
  bundleTitle,
  petName,
  isVisible,
  onPressConfirm,
}: Props) {
  const { t } = useTranslation();
  const title = t('petSkin.hasAllBundleItemPopupTitle');
  return (
    <PopupView label={title} visible={isVisible}>
      <ConfirmImagePopupBox
        title={title}
        source={IMAGES.PETSKIN_BUNDLE_COMPLETE}
        description={t('petSkin.hasAllBundleItemPopupDesc', { bundleTitle, petName })}
        onPressConfirm={onPressConfirm}
        styles={{ image: styles.picture }}
      />
    </PopupView>
  );
}

const styles = { picture: { width: 320, height: 207 } } as const;
