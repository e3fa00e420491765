/*
 * Frames a couple page with a background and a header whose back button leaves the page. The
 * children render inside SuspenseOrganizer with the header outside it, so a child that suspends
 * does not take the back button away.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import type { BasicHeaderProps } from '#/ui/headers/BasicHeader';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';

/**
 * The title type is borrowed from the header, so a page can pass translated text or a logotype.
 */
type Props = { title: BasicHeaderProps['title']; children: ReactNode };

/** A page in the couple tab, with the way back in sight while it loads. */
export function CoupleTabPage({ title, children }: Props) {
  const navigation = useNavigation();
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader title={title} leftIcon={ICONS.BACK} onPressLeft={() => navigation.goBack()} />
      <SuspenseOrganizer>{children}</SuspenseOrganizer>
    </BackgroundImageView>
  );
}
