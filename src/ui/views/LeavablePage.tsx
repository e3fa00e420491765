import type { ReactNode } from 'react';
import type { Edge } from 'react-native-safe-area-context';
import type { BasicHeaderProps } from '#/ui/headers/BasicHeader';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { BackgroundImageView } from './BackgroundImageView';

type Props = {
  title?: BasicHeaderProps['title'];
  onLeave: () => void;
  edges?: readonly Edge[];
  children: ReactNode;
};

/** A page that asks for one thing, with the way out at its upper right. */
export function LeavablePage({
  title = LOGOTYPES.PAIRLO_LOGO,
  onLeave,
  edges = ['top', 'left', 'right'],
  children,
}: Props) {
  return (
    <BackgroundImageView edges={edges}>
      <SubHeader title={title} rightIcon={ICONS.LEAVE} onPressRight={onLeave} />
      {children}
    </BackgroundImageView>
  );
}
