import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { ObjetItemFragment$key } from '../../../__generated__/ObjetItemFragment.graphql';
import type { ObjetItemSpecialImageSubsetFragment$key } from '../../../__generated__/ObjetItemSpecialImageSubsetFragment.graphql';
import { ScreenName } from '../../../app/routes/routeNames';
import {
  objetItemFragment,
  objetItemSpecialImageSubsetFragment,
} from '../../../operations/objet/Objet';
import { IMAGES } from '../../../ui/pictures/shop';
import { getRelativeSize } from '../../../ui/theme/getRelativeSize';
import { useRelativeSize } from '../../../ui/theme/useRelativeSize';
import { Picture } from '../../../ui/views/Picture';
import { ObjetImage, type ObjetSource } from '../ObjetImage';
import { OwnedObjet } from '../offer/OwnedObjet';
import { AvailableImage } from './AvailableImage';
import { ObjetCard } from './ObjetCard';

type Props = {
  fragmentKey: ObjetItemFragment$key;
  isPremium?: boolean;
  isGoldLabelVisible?: boolean;
};

/** The gift for whoever owns everything else of the theme. */
export function ObjetSpecialItemBoxOrganizer({
  fragmentKey,
  isPremium = false,
  isGoldLabelVisible = false,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { scale } = useRelativeSize();
  const objet = useFragment(objetItemFragment, fragmentKey);
  const image = useFragment<ObjetItemSpecialImageSubsetFragment$key>(
    objetItemSpecialImageSubsetFragment,
    objet.image,
  );
  const [isOpen, setIsOpen] = useState(false);
  const isReady = image.__typename === 'ObjetItemSpecialPurchasableImageSubset';
  const isKnown = objet.hasOwned || isReady;

  const getName = () => {
    if (objet.hasOwned) return objet.title;
    return t(isReady ? 'sp1102.specialQuestionText' : 'sp1102.specialQuestionMark');
  };
  const getSource = (): ObjetSource => {
    if ('spriteDetail' in image) return { sprite: image.spriteDetail };
    return 'url' in image ? { image: { uri: image.url } } : {};
  };
  const press = () => {
    if (isReady)
      navigation.navigate(ScreenName.OBJET_PURCHASE_PAGE, {
        objetItemFragmentKey: fragmentKey,
        previousScreen: 'ObjetShopPage',
      });
    else setIsOpen(true);
  };

  const name = getName();
  return (
    <>
      <ObjetCard
        label={isKnown ? name : t('sp1102.specialQuestionText')}
        picture={
          isReady ? (
            <AvailableImage uri={image.url} />
          ) : (
            <ObjetImage source={getSource()} width={60} height={60} />
          )
        }
        name={name}
        gold={isGoldLabelVisible ? (isPremium ? 'free' : 'offered') : undefined}
        onPress={press}
      >
        <Picture
          source={objet.hasOwned ? IMAGES.LABEL_UNIQUE : IMAGES.LABEL_UNIQUE_MONO}
          style={[
            styles.unique,
            { width: getRelativeSize(48, scale), height: getRelativeSize(20, scale) },
          ]}
        />
      </ObjetCard>
      <OwnedObjet
        title={isKnown ? objet.title : t('sp1102.specialQuestionMark')}
        description={isKnown ? objet.description : t('sp0307.specialObjetDescription')}
        source={getSource()}
        shouldPlaySpriteImage
        previousScreen="ObjetShopPage"
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = { unique: { position: 'absolute', right: -1, bottom: 3 } } as const;
