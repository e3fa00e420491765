/*
 * Shows the couple's balance with a back button. Until the couple is loaded, a plain header with
 * zero amounts stands in, so the page below need not wait.
 */
import { useNavigation } from '@react-navigation/native';
import { Suspense } from 'react';
import { useCouple } from '#/app/session/useCouple';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { MineralSubHeader } from './MineralSubHeader';

/** What the couple can spend, and the way back. */
export function PurseHeader() {
  return (
    <Suspense fallback={<SubHeader title="" pebbleAmount={0} rubyAmount={0} />}>
      <LoadedHeader />
    </Suspense>
  );
}

function LoadedHeader() {
  const navigation = useNavigation();
  const couple = useCouple();
  return (
    <MineralSubHeader
      couple={couple}
      backIcon={ICONS.BACK}
      onPressBackIcon={() => navigation.goBack()}
    />
  );
}
