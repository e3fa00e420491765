/*
 * Draws the pet's room and decides what the pet, the sign above it and the text below it show and
 * do. The facts, the status and the dormancy come from the parent; homeStatusRules turns them into
 * plain values, and the JSX places these in the slots of PetSpace. The rules build on each other:
 * the pet box comes first, the stone needs its status, and the reaction needs to know whether
 * there is a stone. Presses leave through onPressStatus, openPopup and the nudge, and are held
 * back while the pet is reacting.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { DormantPetSpriteBox } from '#/features/dormant/DormantPetSpriteBox';
import { DormantUnlockBottomBox } from '#/features/dormant/DormantUnlockBottomBox';
import type { Dormancy } from '#/features/dormant/useDormantStatus';
import { PetSpriteBox } from '#/features/pet/PetSpriteBox';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { roomPositions } from '#/features/petRoom/roomPositions';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { petInfoFragment } from '#/operations/pet/Pet';
import { DORMANT_SPRITES, UNLOCK_SPRITES } from '#/ui/pictures/dormant';
import { Exhibits } from './exhibits/Exhibits';
import { type HomeFacts, type HomeStatus, homeStatusRules, type PetBox } from './homeStatusRules';
import { FingerIndicatorSprite } from './pet/FingerIndicatorSprite';
import { HomeStatusIndicatorBox } from './pet/HomeStatusIndicatorBox';
import { PetInteractionOverlay } from './pet/PetInteractionOverlay';
import { usePetReaction } from './pet/usePetReaction';
import type { HomePopup } from './popups/HomePopups';
import type { HomeMetaData } from './useHomeMetaData';
import { usePetTouch } from './usePetTouch';
import { useRoomArrival } from './useRoomArrival';

type Props = {
  couple: NonNullable<CoupleQuery$data['couple']>;
  pet: PetInfoFragment$key;
  metaData: HomeMetaData;
  facts: HomeFacts;
  status: HomeStatus;
  dormancy: Dormancy;
  /**
   * Titles the fork button of the indicator and handles its press.
   */
  nudge: { title: string; press: () => void };
  onPressStatus: () => void;
  openPopup: (popup: HomePopup) => void;
  maxWidth: number;
};

/**
 * Pictures for a dormant pet, keyed by what homeStatusRules.stone returns. A new kind of stone
 * needs an entry here.
 */
const STONES = { asleep: DORMANT_SPRITES.DEFAULT, wakeable: UNLOCK_SPRITES.UNLOCK_AVAILABLE };

/** The room with the pet, which says what there is to do next. */
export function HomeRoom({
  couple,
  pet,
  metaData,
  facts,
  status,
  dormancy,
  nudge,
  onPressStatus,
  openPopup,
  maxWidth,
}: Props) {
  // What an evolving pet says comes in a table of its own.
  const { t } = useTranslation(facts.isPetEvolutionEnabled ? ['main', 'evolve'] : 'main', {
    useSuspense: false,
  });
  // Decides whether a press on a visible pet touches it or counts as a press on the status.
  const { isDormantAvailable } = useNewFeature().newFeaturesAvailable;
  const { status: coupleStatus } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { petNumber, evolutionStatus } = useFragment(petInfoFragment, pet);
  // onFloorLoad goes to PetSpace, while isRoomThere keeps the bottom text waiting until the room
  // has arrived.
  const { isRoomThere, onFloorLoad } = useRoomArrival();
  // isReacting is a ref, so the handlers below read its value at the moment of the press and not
  // the one from the last render.
  const { touch, isReacting, overlayProps } = usePetTouch(
    () => openPopup('petTutorial'),
    dormancy.dormantStatus.isPetDormant,
  );

  // Shared by the bottom text and by the pet wherever it cannot be touched, so both lead to the
  // same next step.
  const pressStatus = () => {
    if (!isReacting.current) onPressStatus();
  };
  // Touches the pet only if it is shown as itself and the dormancy feature is on. With any other
  // box status, or with the feature off, the press does what the bottom text does. Either way,
  // nothing happens during a reaction.
  const pressPet = ({ petBoxStatus }: PetBox) => {
    if (petBoxStatus !== 'showPet' || !isDormantAvailable) pressStatus();
    else if (!isReacting.current) touch();
  };

  // Its handlePress serves the sprite and the stone alike, so a press on a dormant pet also runs
  // through pressPet.
  const petBox = homeStatusRules.petBox({
    ...facts,
    latestQuestionNumber: metaData.lastQnaNumber,
    pressHandler: pressPet,
  });
  // Without a stone the ordinary pet is drawn. Otherwise the value picks the picture from STONES,
  // and 'wakeable' also swaps the bottom text for the box that opens the 'wakePet' popup.
  const stone = homeStatusRules.stone({
    ...dormancy.dormantStatus,
    isUnlockRequired: dormancy.isUnlockRequired,
    petBoxStatus: petBox.petBoxStatus,
  });
  const indicator = homeStatusRules.statusIndicatorBox({ ...facts, forkHandler: nudge.press });
  // Worked out even when the stone is 'wakeable', though its text and handler are not drawn then.
  const bottomText = homeStatusRules.bottomTextBox({
    status,
    questionText: metaData.lastQnaTitle,
    questionAnswerState: metaData.qnaAnswerStatus,
    coupleStatus,
    petNumber,
    petLevel: evolutionStatus,
    bottomBoxDescriptions: [
      t('sp0301.attendance1'),
      t('sp0301.attendance2'),
      t('sp0301.attendance3'),
    ],
    pressHandler: pressStatus,
  });
  // Controls just the background behind the bottom text, not the text itself. The equipped floor
  // counts as a yes or no here; which floor it is makes no difference.
  const isTextMarked = homeStatusRules.indicatorStatus({
    ...facts,
    isFloorEquipped: Boolean(couple.activeObjetItem.floor),
    qnaNumber: metaData.lastQnaNumber,
  }).isShow;
  // Spread into the overlay after overlayProps, so a prop with the same name in both would come
  // from here.
  const reaction = usePetReaction(Boolean(stone), dormancy.dormantDescriptions);

  return (
    <PetSpace
      fragmentKeys={roomPositions(couple.activeObjetItem)}
      maxWidth={maxWidth}
      onFloorLoad={onFloorLoad}
    >
      <Exhibits
        openPopup={openPopup}
        memo={couple.activeMemo}
        diary={couple.activeDiary}
        isConnected={facts.isCoupleConnected}
      />
      <PetSpace.OverLayer>
        <HomeStatusIndicatorBox
          status={indicator.status}
          forkButtonTitle={nudge.title}
          onPressFork={indicator.handleForkPress}
        />
      </PetSpace.OverLayer>
      <PetSpace.PetBox>
        {stone ? (
          <DormantPetSpriteBox
            key={stone}
            dormantSpriteSource={STONES[stone]}
            onPress={petBox.handlePress}
          />
        ) : (
          <PetSpriteBox
            petBoxStatus={petBox.petBoxStatus}
            petStatus={petBox.petStatus}
            fragmentKey={pet}
            onPress={petBox.handlePress}
          />
        )}
      </PetSpace.PetBox>
      <PetSpace.BottomTextBoxContainer
        isBackgroundVisible={isTextMarked}
        renderFingerIndicator={<FingerIndicatorSprite />}
      >
        {stone === 'wakeable' ? (
          <DormantUnlockBottomBox
            text={t('sp0307.questionAlived')}
            subText={t('dormant.unlockSubtext')}
            onPress={() => openPopup('wakePet')}
          />
        ) : (
          <PetSpace.BottomTextBox
            text={bottomText.text}
            subText={bottomText.subText}
            isWaiting={!isRoomThere}
            onPress={bottomText.handlePress}
          />
        )}
      </PetSpace.BottomTextBoxContainer>
      <PetInteractionOverlay {...overlayProps} {...reaction} />
    </PetSpace>
  );
}
