import { useNavigation } from '@react-navigation/native';
import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { useCouple } from '#/app/session/useCouple';
import { MineralSubHeader } from '#/features/purse/MineralSubHeader';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';

type Props = { onPressTutorial: () => void };

/** While a place is being furnished, it shows what the couple can spend. */
export function PetSpaceCustomPageHeader({ onPressTutorial }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFurnishing = usePetSpaceCustomPageStore((state) =>
    Boolean(state.selectedPetSpaceObjet.position),
  );
  const header = (
    <SubHeader
      title={LOGOTYPES.INTERIOR}
      backIcon={ICONS.BACK}
      onPressBackIcon={() => navigation.goBack()}
      rightIcon={ICONS.TUTORIAL}
      rightLabel={t('sp1403.popupTitle')}
      onPressRight={onPressTutorial}
    />
  );
  return isFurnishing ? (
    <Suspense fallback={header}>
      <Minerals />
    </Suspense>
  ) : (
    header
  );
}

function Minerals() {
  return <MineralSubHeader couple={useCouple()} />;
}
