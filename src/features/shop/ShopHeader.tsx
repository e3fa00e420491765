import { useNavigation } from '@react-navigation/native';
import { Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import type { CoupleQuery } from '../../__generated__/CoupleQuery.graphql';
import { coupleQuery } from '../../operations/couple/Couple';
import { SubHeader } from '../../ui/headers/SubHeader';
import { ICONS } from '../../ui/pictures/icons';
import { MineralSubHeader } from './MineralSubHeader';

/** What the couple can spend, and the way back. */
export function ShopHeader() {
  return (
    <Suspense fallback={<SubHeader title="" pebbleAmount={0} rubyAmount={0} />}>
      <LoadedHeader />
    </Suspense>
  );
}

function LoadedHeader() {
  const navigation = useNavigation();
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  if (!couple) throw new Error('Nobody is signed in');
  return (
    <MineralSubHeader
      couple={couple}
      backIcon={ICONS.BACK}
      onPressBackIcon={() => navigation.goBack()}
    />
  );
}
