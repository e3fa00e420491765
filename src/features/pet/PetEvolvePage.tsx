/*
 * Plays a pet's evolution in three stages: waiting, bursting and done. The page loads the offer,
 * the organizer holds on to it or goes back when there is none, and the last component moves
 * through the stages. The touch sends the mutation and starts the animation together, so the user
 * doesn't wait for the server. The store changes on the way, which is why the stages draw on the
 * held pets.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import {
  type PreloadedQuery,
  useFragment,
  usePreloadedQuery,
  useRelayEnvironment,
} from 'react-relay';
import type { PetCheckEvolveMutation } from '#/__generated__/PetCheckEvolveMutation.graphql';
import type { PetEvolveInfoQuery } from '#/__generated__/PetEvolveInfoQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import type { PetSkinSpriteDetailFragment$key } from '#/__generated__/PetSkinSpriteDetailFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { petLevel } from '#/app/analytics/petLevel';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { useMutation } from '#/app/graphql/useMutation';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { replace } from '#/app/routes/stackActions';
import { refreshHome } from '#/app/session/refreshHome';
import { forgetOutfits, outfitLists } from '#/operations/couplePetSkin/outfitLists';
import { activePetUpdater } from '#/operations/pet/activePetUpdater';
import { petCheckEvolveMutation, petEvolveInfoQuery, petInfoFragment } from '#/operations/pet/Pet';
import { petSkinSpriteDetailFragment } from '#/operations/petSkin/PetSkin';
import { useBack } from '#/platform/backButton';
import { SubHeader } from '#/ui/headers/SubHeader';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { SMALL_DEVICE } from '#/ui/theme/colors';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { prefetchPicture } from '#/ui/views/prefetchPicture';
import { PetAfterEvolutionTemplate } from './evolution/PetAfterEvolutionTemplate';
import { PetBeforeEvolutionTemplate } from './evolution/PetBeforeEvolutionTemplate';
import { PetEvolutionProceedingTemplate } from './evolution/PetEvolutionProceedingTemplate';

const toOutfits = replace(ScreenName.SHOP_PAGE, { tab: ShopPageTabName.STYLE });

export function PetEvolvePage() {
  return (
    <BackgroundImageView>
      <SuspenseOrganizer isWholePage>
        <SubHeader title={LOGOTYPES.PAIRLO_LOGO} />
        <LoadedPage />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

/**
 * Renders nothing while there is no loaded query to hand on.
 */
function LoadedPage() {
  const evolveInfo = useLoadedQuery<PetEvolveInfoQuery>(petEvolveInfoQuery, {});
  return evolveInfo && <PetEvolveOrganizer evolveInfo={evolveInfo} />;
}

function PetEvolveOrganizer({ evolveInfo }: { evolveInfo: PreloadedQuery<PetEvolveInfoQuery> }) {
  const { userStatus } = usePreloadedQuery<PetEvolveInfoQuery>(petEvolveInfoQuery, evolveInfo);
  // Held, because the evolution counts as watched from the touch on.
  const [evolution] = useState(userStatus?.evolvePetInfo);
  const navigation = useNavigation();
  // Going back is a side effect and may not happen during rendering. As the held value never
  // changes, this decides once, on entry: an offer that was there at the start keeps the page open
  // to its end.
  useEffect(() => {
    if (!evolution) navigation.goBack();
  }, [evolution, navigation]);
  return evolution && <Evolution {...evolution} />;
}

type Pets = { currentPet: PetInfoFragment$key; nextPet: PetInfoFragment$key };

/** The pet waits to be touched, bursts out of itself and is somebody new. There is no way back before that. */
function Evolution({ currentPet, nextPet }: Pets) {
  const navigation = useNavigation();
  const environment = useRelayEnvironment();
  const [checkPetEvolve] = useMutation<PetCheckEvolveMutation>(petCheckEvolveMutation);
  const { id, petNumber, evolutionStatus, spriteDetailStatus } = useFragment(
    petInfoFragment,
    nextPet,
  );
  // The sheet may be missing; its address is then undefined and the prefetch below leaves it out.
  const nextSheet = useFragment<PetSkinSpriteDetailFragment$key>(
    petSkinSpriteDetailFragment,
    spriteDetailStatus.status1,
  )?.source;
  const [stage, setStage] = useState<'before' | 'running' | 'after'>('before');
  const isLow = useDimensions().height <= SMALL_DEVICE.height;

  // The first argument is the same in all stages, so the last one too is left by its own buttons.
  useBack(true, () => {});

  // What follows the touch may not wait for its pictures.
  useEffect(() => {
    prefetchPicture(SPRITE_IMAGES.EXPLODING_EFFECT.source);
    prefetchPicture(SPRITE_IMAGES.PET_LEVEL_UP_EFFECT.source);
    if (nextSheet) prefetchPicture({ uri: nextSheet });
  }, [nextSheet]);

  // Both values come from the next pet, so the event tells the level that was reached and not the
  // one left behind.
  const trackLevelUp = () =>
    track(EventKey.PET_LEVELUP_SUCCESS, petLevel({ petNumber, evolutionStatus }));

  // Three things start at the touch: the mutation, the switch to the next pet and the animation.
  // Only tracking and the refresh of the home wait for the server's answer.
  const evolve = () => {
    checkPetEvolve({
      variables: {},
      updater: (store) => {
        // Takes the used offer out of the store, so that a later visit doesn't find it there. The
        // organizer would see the null too if it read the live value, and would leave in the midst
        // of the animation; its held copy prevents that.
        store.getRoot().getLinkedRecord('userStatus')?.setValue(null, 'evolvePetInfo');
        for (const input of outfitLists) forgetOutfits(store, input);
      },
      onCompleted() {
        trackLevelUp();
        // What the pet wears has grown with it.
        refreshHome(environment);
      },
    });
    // This id belongs to the next pet. It is handed over at the touch, ahead of the mutation's
    // answer.
    activePetUpdater(environment, id);
    // Takes the first template off the screen and its press handler with it, so a second touch
    // can't evolve the pet again.
    setStage('running');
  };

  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.column, isLow && styles.lowColumn]}
    >
      {stage === 'before' && <PetBeforeEvolutionTemplate pet={currentPet} onPress={evolve} />}
      {stage === 'running' && <PetEvolutionProceedingTemplate onFinish={() => setStage('after')} />}
      {stage === 'after' && (
        <PetAfterEvolutionTemplate
          pet={nextPet}
          onLeave={() => navigation.goBack()}
          onBrowseOutfits={() => navigation.dispatch(toOutfits)}
        />
      )}
    </ScrollView>
  );
}

/**
 * With flexGrow the column fills at least the height of the screen, and longer content can still
 * be scrolled.
 */
const styles = {
  column: { flexGrow: 1, alignItems: 'center', paddingTop: 70, paddingBottom: 72 },
  // Else the only way out could lie out of sight.
  lowColumn: { paddingTop: 0, paddingBottom: 12 },
} as const;
