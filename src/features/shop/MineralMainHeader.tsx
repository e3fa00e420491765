/*
 * Reads the couple from a preloaded query, takes the mineral amounts from a fragment and passes
 * them to the main header.
 */
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { CoupleMineralFragment$key } from '../../__generated__/CoupleMineralFragment.graphql';
import type { CoupleQuery } from '../../__generated__/CoupleQuery.graphql';
import { coupleMineralFragment, coupleQuery } from '../../operations/couple/Couple';
import { MainHeader, type MainHeaderProps } from '../../ui/headers/MainHeader';

/**
 * Both amounts are left out of the props, so callers cannot supply their own.
 */
type Props = Omit<MainHeaderProps, 'pebbleAmount' | 'rubyAmount'> & {
  coupleQueryRef: PreloadedQuery<CoupleQuery>;
};

/** The main header with what the couple owns. */
export function MineralMainHeader({ coupleQueryRef, ...props }: Props) {
  // Without a couple the fragment yields null, and both amounts show as 0.
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, coupleQueryRef);
  const minerals = useFragment<CoupleMineralFragment$key>(coupleMineralFragment, couple);
  return (
    <MainHeader {...props} pebbleAmount={minerals?.pebble ?? 0} rubyAmount={minerals?.ruby ?? 0} />
  );
}
