/*
 * Frames a page with the background and a header whose right icon calls onLeave. What leaving
 * means is up to the caller, who also passes edges if the bottom should be among them.
 */
import type { ReactNode } from 'react';
import type { Edge } from 'react-native-safe-area-context';
import { SubHeader } from '../../ui/headers/SubHeader';
import { ICONS } from '../../ui/pictures/icons';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';

type Props = { onLeave: () => void; edges?: readonly Edge[]; children: ReactNode };

export function LeavablePage({ onLeave, edges = ['top', 'left', 'right'], children }: Props) {
  return (
    <BackgroundImageView edges={edges}>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} rightIcon={ICONS.LEAVE} onPressRight={onLeave} />
      {children}
    </BackgroundImageView>
  );
}
