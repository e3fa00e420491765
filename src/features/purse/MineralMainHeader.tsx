/*
 * Fills the main header's two balances from the couple's fragment and passes all other props
 * through.
 */
import { useFragment } from 'react-relay';
import type { CoupleMineralFragment$key } from '#/__generated__/CoupleMineralFragment.graphql';
import { coupleMineralFragment } from '#/operations/couple/Couple';
import { MainHeader, type MainHeaderProps } from '#/ui/headers/MainHeader';

/**
 * The amounts are left out of the props, so a caller can't supply figures that compete with the
 * fragment's.
 */
type Props = Omit<MainHeaderProps, 'pebbleAmount' | 'rubyAmount'> & {
  couple: CoupleMineralFragment$key;
};

/** The main header with what the couple owns. */
export function MineralMainHeader({ couple, ...props }: Props) {
  const { pebble, ruby } = useFragment(coupleMineralFragment, couple);
  return <MainHeader {...props} pebbleAmount={pebble} rubyAmount={ruby} />;
}
