import type { ReactNode } from 'react';
import { SubHeader } from '../../ui/headers/SubHeader';
import { ICONS } from '../../ui/pictures/icons';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';

type Props = { onLeave: () => void; children: ReactNode };

export function LeavablePage({ onLeave, children }: Props) {
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} rightIcon={ICONS.LEAVE} onPressRight={onLeave} />
      {children}
    </BackgroundImageView>
  );
}
