/*
 * Draws the home page on its background, with the header above the room. The couple is read in
 * LoadedPage, below SuspenseOrganizer, because a hook called in HomePage itself would run outside
 * that boundary.
 */
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useCouple } from '#/app/session/useCouple';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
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

/** The way here has fetched its data, so it is drawn at once. */
function LoadedPage() {
  const couple = useCouple();
  return (
    <>
      <HomeHeaderOrganizer couple={couple} />
      <HomeOrganizer couple={couple} />
    </>
  );
}
