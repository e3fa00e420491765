import { useLazyLoadQuery } from 'react-relay';
import type { CoupleQuery } from '../../__generated__/CoupleQuery.graphql';
import { SuspenseOrganizer } from '../../app/errors/SuspenseOrganizer';
import { coupleQuery } from '../../operations/couple/Couple';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';
import { HomeHeaderOrganizer } from './HomeHeaderOrganizer';
import { HomeOrganizer } from './HomeOrganizer';

export function HomePage() {
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SuspenseOrganizer>
        <LoadedPage />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

/** Whoever leads here has fetched its data, so it is drawn at once. */
function LoadedPage() {
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  if (!couple) throw new Error('Nobody is signed in');
  return (
    <>
      <HomeHeaderOrganizer couple={couple} />
      <HomeOrganizer couple={couple} />
    </>
  );
}
