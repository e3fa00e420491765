import type { ComponentProps } from 'react';
import { useFragment } from 'react-relay';
import type { CoupleMineralFragment$key } from '#/__generated__/CoupleMineralFragment.graphql';
import { coupleMineralFragment } from '#/operations/couple/Couple';
import { SubHeader } from '#/ui/headers/SubHeader';

type Props = ComponentProps<typeof SubHeader> & { couple: CoupleMineralFragment$key };

/** The header of a page above the tabs with what the couple owns. */
export function MineralSubHeader({ couple, ...props }: Props) {
  const { pebble, ruby } = useFragment(coupleMineralFragment, couple);
  return <SubHeader title="" pebbleAmount={pebble} rubyAmount={ruby} {...props} />;
}
