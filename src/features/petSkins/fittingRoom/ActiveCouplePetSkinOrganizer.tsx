/*
 * Shows the couple's pet in the selected outfit and reports to the page what it really wears. The
 * query reference is loaded outside the Suspense boundary and read inside it, so the fallback
 * covers only this area. From there the pet's fragment goes down to the component that joins it
 * with the shared selection. What is worn flows up through setWorn, and the selection comes back
 * through the context.
 */
import { Suspense, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { CouplePetSkinFragment$key } from '#/__generated__/CouplePetSkinFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { PetSkinTierBadge } from '#/features/petSkins/PetSkinTierBadge';
import { usePrefetchedSheet } from '#/features/petSkins/usePrefetchedSheet';
import { coupleQuery } from '#/operations/couple/Couple';
import { couplePetSkinFragment } from '#/operations/couplePetSkin/CouplePetSkin';
import { petInfoFragment } from '#/operations/pet/Pet';
import { Typography } from '#/ui/text/Typography';
import { keyOf, usePetSkinCustomPage } from './fittingRoomContext';
import { useTabArea } from './useTabArea';

/** The pet in front of the mirror. */
export function ActiveCouplePetSkinOrganizer() {
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  return (
    <View style={styles.area}>
      <Suspense fallback={<SuspenseOrganizer.DefaultFallback />}>
        {couple && <LoadedPet query={couple} />}
      </Suspense>
    </View>
  );
}

/**
 * Kept apart from its parent because usePreloadedQuery may suspend, and it has to do so below the
 * boundary. Without a couple it renders nothing.
 */
function LoadedPet({ query }: { query: PreloadedQuery<CoupleQuery> }) {
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, query);
  return couple && <Pet fragmentKey={couple.activePet.pet} />;
}

function Pet({ fragmentKey }: { fragmentKey: PetInfoFragment$key }) {
  const { t } = useTranslation();
  const { petWidth, badgeWidth } = useTabArea();
  const { selectedCouplePetSkin, setWorn } = usePetSkinCustomPage();
  const pet = useFragment(petInfoFragment, fragmentKey);
  // Null when the pet wears nothing. That differs from a selection that is still undefined, which
  // means nothing has been reported yet.
  const worn = pet.activeCouplePetSkin;
  // Before the first report the selection is undefined, so the worn outfit is read directly and
  // the pet appears dressed from its first render. A takeOff selection gives a null key instead,
  // and chosen becomes null even if something is worn.
  const chosen = useFragment<CouplePetSkinFragment$key>(
    couplePetSkinFragment,
    selectedCouplePetSkin ? keyOf(selectedCouplePetSkin) : worn,
  );

  // Each report is a new object and rerenders the page. Depending on worn rather than on that
  // object keeps the effect from setting it off again in a loop.
  useEffect(() => {
    setWorn(worn ? { type: 'wear', key: worn } : { type: 'takeOff' });
  }, [worn, setWorn]);

  // With no outfit chosen, the pet's own sheets are used. The sheets follow the selection, so an
  // outfit that is merely tried on is prefetched before it is confirmed.
  const { status1, status2, status4 } = (chosen?.item ?? pet).spriteDetailStatus;
  // Both homes show these as soon as the pet is dressed.
  usePrefetchedSheet(status1);
  usePrefetchedSheet(status4);

  return (
    <>
      <View style={{ width: petWidth, height: petWidth }}>
        <PetSkinSpriteSheet fragmentKey={status2} width={petWidth} />
        {chosen && (
          <PetSkinTierBadge
            tier={chosen.item.tier}
            style={[styles.badge, { left: -badgeWidth / 2, width: badgeWidth, height: badgeWidth }]}
          />
        )}
      </View>
      <Typography variant="body3Bold">
        {t('petSkin.customPageDesc', { petName: pet.petName || t('sp0309.placeholder') })}
      </Typography>
    </>
  );
}

const styles = {
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 30 },
  badge: { position: 'absolute', top: 0 },
} as const;
