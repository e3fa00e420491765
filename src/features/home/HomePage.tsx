import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { CoupleQuery } from '../../__generated__/CoupleQuery.graphql';
import type { UserMetadataQuery } from '../../__generated__/UserMetadataQuery.graphql';
import { SuspenseOrganizer } from '../../app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '../../app/graphql/useLoadedQuery';
import { coupleQuery } from '../../operations/couple/Couple';
import { userMetadataQuery } from '../../operations/user/User';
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

/** Inside the boundary, so that trying again after a failure loads anew. */
function LoadedPage() {
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  const metadata = useLoadedQuery<UserMetadataQuery>(userMetadataQuery, {});
  return couple && metadata && <Home coupleQueryRef={couple} metadataQueryRef={metadata} />;
}

type Props = {
  coupleQueryRef: PreloadedQuery<CoupleQuery>;
  metadataQueryRef: PreloadedQuery<UserMetadataQuery>;
};

function Home({ coupleQueryRef, metadataQueryRef }: Props) {
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, coupleQueryRef);
  if (!couple) throw new Error('Nobody is signed in');
  return (
    <>
      <HomeHeaderOrganizer coupleQueryRef={coupleQueryRef} />
      <HomeOrganizer couple={couple} metadataQueryRef={metadataQueryRef} />
    </>
  );
}
