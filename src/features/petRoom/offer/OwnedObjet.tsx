import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenName } from '#/app/routes/routeNames';
import { ObjetItemPopupBox } from '#/features/petRoom/ObjetItemPopupBox';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { PopupModal } from '#/ui/popups/PopupModal';

type Props = Omit<ComponentProps<typeof ObjetItemPopupBox>, 'renderButtonGroup' | 'onConfirm'> & {
  /** For analytics. */
  previousScreen: string;
  isVisible: boolean;
  onClose: () => void;
};

/** Shows a piece that isn't for sale, and leads to the room where it can be placed. */
export function OwnedObjet({ previousScreen, isVisible, onClose, ...objet }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <PopupModal visible={isVisible} label={objet.title} onBack={onClose}>
      <ObjetItemPopupBox
        {...objet}
        renderButtonGroup={() => (
          <ButtonPair
            width={140}
            left={{ title: t('common.close'), onPress: onClose }}
            right={{
              title: t('objet.stylePetSpaceButtonTitle'),
              onPress: () => {
                onClose();
                navigation.navigate(ScreenName.PET_SPACE_CUSTOM_PAGE, { previousScreen });
              },
            }}
          />
        )}
      />
    </PopupModal>
  );
}
