import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '../../__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '../../__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery } from '../../__generated__/CoupleQuery.graphql';
import type { UserMetadataQuery } from '../../__generated__/UserMetadataQuery.graphql';
import { SuspenseOrganizer } from '../../app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '../../app/graphql/useLoadedQuery';
import {
  couple_MeAndPartnerFragment,
  coupleInfoFragment,
  coupleQuery,
} from '../../operations/couple/Couple';
import { userMetadataQuery } from '../../operations/user/User';
import { SubHeader } from '../../ui/headers/SubHeader';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';
import { useFcm } from '../notifications/useFcm';
import { getNickname } from '../questions/partners';
import { CoupleBox } from './CoupleBox';
import { TodayBox } from './TodayBox';

export function HomePage() {
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  const metadata = useLoadedQuery<UserMetadataQuery>(userMetadataQuery, {});
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} />
      <SuspenseOrganizer>
        {couple && metadata && <HomeOrganizer couple={couple} metadata={metadata} />}
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

type Props = {
  couple: PreloadedQuery<CoupleQuery>;
  metadata: PreloadedQuery<UserMetadataQuery>;
};

function HomeOrganizer(queries: Props) {
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, queries.couple);
  const { coupleStatus } = usePreloadedQuery<UserMetadataQuery>(
    userMetadataQuery,
    queries.metadata,
  );
  const info = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const partners = useFragment<Couple_MeAndPartnerFragment$key>(
    couple_MeAndPartnerFragment,
    couple,
  );
  useFcm();

  const isConnected = info?.status === 'CONNECTED';
  const partnerName = getNickname(partners?.partner);
  return (
    <>
      <CoupleBox
        myName={getNickname(partners?.me)}
        partnerName={partnerName}
        startDate={info?.startDate ?? null}
        isConnected={isConnected}
      />
      <TodayBox
        question={coupleStatus?.lastQna?.qna}
        partnerName={partnerName}
        isConnected={isConnected}
      />
    </>
  );
}
