import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useFragment, useRelayEnvironment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '../../__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '../../__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery$data } from '../../__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '../../__generated__/PetInfoFragment.graphql';
import { APP_MAX_WIDTH } from '../../app/config/constants';
import { useNewFeature } from '../../app/flags/useNewFeature';
import { useGlobalStore } from '../../app/session/useGlobalStore';
import { couple_MeAndPartnerFragment, coupleInfoFragment } from '../../operations/couple/Couple';
import { petInfoFragment } from '../../operations/pet/Pet';
import { invalidateStaleQuestionList } from '../../operations/qna/invalidateStaleQuestionList';
import {
  MineralConfirmModal,
  type MineralConfirmModalHandle,
} from '../../ui/currency/MineralConfirmModal';
import { LoadingView } from '../../ui/loading/LoadingView';
import { IMAGES } from '../../ui/pictures/images';
import { SPRITE_IMAGES } from '../../ui/pictures/sprites';
import { OpacityAnimatedView } from '../../ui/views/OpacityAnimatedView';
import { useFcm } from '../notifications/useFcm';
import { useWidgetManager } from '../notifications/useWidgetManager';
import { PetSpace } from '../petRoom/PetSpace';
import { getNickname } from '../questions/partners';
import { AboveRoom } from './AboveRoom';
import { Exhibits } from './exhibits/Exhibits';
import { fittingRoomWidth } from './fittingRoomWidth';
import { homeStatusRules, type PetBox } from './homeStatusRules';
import { OutfitGuideButton } from './OutfitGuideButton';
import { FingerIndicatorSprite } from './pet/FingerIndicatorSprite';
import { HomeStatusIndicatorBox } from './pet/HomeStatusIndicatorBox';
import { PetInteractionOverlay } from './pet/PetInteractionOverlay';
import { PetInteractionTutorial } from './pet/PetInteractionTutorial';
import { PetSpriteBox } from './pet/PetSpriteBox';
import { roomPositions } from './roomPositions';
import { useConnectionStart } from './useConnectionStart';
import { useHomeExtras } from './useHomeExtras';
import { useHomeMetaData } from './useHomeMetaData';
import { useNextQuestion } from './useNextQuestion';
import { useNudge } from './useNudge';
import { usePetTouch } from './usePetTouch';
import { useStatusPress } from './useStatusPress';
import { useWelcomePebbles, WELCOME_PEBBLES } from './useWelcomePebbles';

type Props = { couple: NonNullable<CoupleQuery$data['couple']> };

/** The couple's room, and what there is to do next. */
export function HomeOrganizer({ couple }: Props) {
  const Extras = useHomeExtras();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { isDormantAvailable } = useNewFeature().newFeaturesAvailable;
  const { metaData, refetch, isRefetching } = useHomeMetaData();
  // What an evolving pet says comes in a table of its own.
  const { t } = useTranslation(metaData.isPetEvolutionEnabled ? ['main', 'evolve'] : 'main', {
    useSuspense: false,
  });
  const info = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { me, partner } = useFragment<Couple_MeAndPartnerFragment$key>(
    couple_MeAndPartnerFragment,
    couple,
  );
  // A pet that waits to evolve is still what it was.
  const pet: PetInfoFragment$key = metaData.evolvingPet ?? couple.activePet.pet;
  const { petNumber, evolutionStatus } = useFragment(petInfoFragment, pet);

  useFcm();
  useWidgetManager({ couple, pet });
  useConnectionStart(info.status === 'BEFORE_CONNECT', me.auth.provider);

  const [roomWidth, setRoomWidth] = useState(APP_MAX_WIDTH);
  const facts = {
    isCoupleConnected: info.status === 'CONNECTED',
    isCompleteCoupleConnection: metaData.isWelcomePebbleAvailable,
    isAttendanceAvailable: metaData.isAttendanceAvailable,
    isPetEvolutionEnabled: metaData.isPetEvolutionEnabled,
    isNextQnaCreatable: metaData.isNextQnaCreatable,
    canSetPairloTime: metaData.canSetPairloTime,
    questionAnswerState: metaData.qnaAnswerStatus,
  };
  const status = homeStatusRules.homeStatus(facts);

  const welcome = useRef<MineralConfirmModalHandle>(null);
  const takeWelcomePebbles = useWelcomePebbles(info, refetch);
  const [openNextQuestion, isOpeningQuestion] = useNextQuestion({
    myId: me.id,
    partnerId: partner?.id,
    onEnd: refetch,
  });
  const nudge = useNudge({
    partnerName: getNickname(partner),
    qnaNumber: metaData.lastQnaNumber,
  });
  const { touch, isReacting, overlayProps, tutorialProps } = usePetTouch();
  const doNext = useStatusPress({
    status,
    openNextQuestion,
    openWelcomePebbles: () => welcome.current?.open(),
  });

  const handleHomeStatusPress = () => {
    if (!isReacting.current && !isRefetching) doNext();
  };
  const handlePetPress = ({ petBoxStatus }: PetBox) => {
    if (petBoxStatus !== 'showPet' || !isDormantAvailable) handleHomeStatusPress();
    else if (!isReacting.current && !isRefetching) touch();
  };

  const petBox = homeStatusRules.petBox({
    ...facts,
    latestQuestionNumber: metaData.lastQnaNumber,
    pressHandler: handlePetPress,
  });
  const indicator = homeStatusRules.statusIndicatorBox({ ...facts, forkHandler: nudge.press });
  const bottomText = homeStatusRules.bottomTextBox({
    status,
    questionText: metaData.lastQnaTitle,
    questionAnswerState: metaData.qnaAnswerStatus,
    coupleStatus: info.status,
    petNumber,
    petLevel: evolutionStatus,
    bottomBoxDescriptions: [
      t('sp0301.attendance1'),
      t('sp0301.attendance2'),
      t('sp0301.attendance3'),
    ],
    pressHandler: handleHomeStatusPress,
  });
  const isTextMarked = homeStatusRules.indicatorStatus({
    ...facts,
    isFloorEquipped: Boolean(couple.activeObjetItem.floor),
    qnaNumber: metaData.lastQnaNumber,
  }).isShow;

  useFreshQuestionList(metaData);

  return (
    <>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
        onLayout={({ nativeEvent: { layout } }) => {
          // Beneath another page it has no height.
          if (layout.height > 0) setRoomWidth(fittingRoomWidth(layout.height));
        }}
      >
        <AboveRoom
          couple={couple}
          qnaAnswerStatus={metaData.qnaAnswerStatus}
          isNextQnaCreatable={metaData.isNextQnaCreatable}
          onPairloTime={refetch}
        />
        <OutfitGuideButton />
        <View style={styles.room}>
          <OpacityAnimatedView duration={1000}>
            <PetSpace fragmentKeys={roomPositions(couple.activeObjetItem)} maxWidth={roomWidth}>
              <Exhibits memo={couple.activeMemo} isConnected={facts.isCoupleConnected} />
              <PetSpace.OverLayer>
                <HomeStatusIndicatorBox
                  status={indicator.status}
                  forkButtonTitle={nudge.title}
                  onPressFork={indicator.handleForkPress}
                />
              </PetSpace.OverLayer>
              <PetSpace.PetBox>
                <PetSpriteBox
                  petBoxStatus={petBox.petBoxStatus}
                  petStatus={petBox.petStatus}
                  fragmentKey={pet}
                  onPress={petBox.handlePress}
                />
              </PetSpace.PetBox>
              <PetSpace.BottomTextBoxContainer
                isBackgroundVisible={isTextMarked}
                renderFingerIndicator={<FingerIndicatorSprite />}
              >
                <PetSpace.BottomTextBox
                  text={bottomText.text}
                  subText={bottomText.subText}
                  onPress={bottomText.handlePress}
                />
              </PetSpace.BottomTextBoxContainer>
              <PetInteractionOverlay
                {...overlayProps}
                descriptions={[
                  t('homePetInteract.textBoxDescription1'),
                  t('homePetInteract.textBoxDescription2'),
                  t('homePetInteract.textBoxDescription3'),
                ]}
                petOverlaySpriteSource={SPRITE_IMAGES.PET_INTERACTION_DEFAULT}
                bottomBoxBackgroundSource={IMAGES.BACKGROUND_TEXT_BOX_INTERACT}
              />
            </PetSpace>
          </OpacityAnimatedView>
        </View>
      </ScrollView>

      <PetInteractionTutorial {...tutorialProps} locale={coupleLocale} />
      <MineralConfirmModal
        ref={welcome}
        amount={WELCOME_PEBBLES}
        title={t('welcome.welcomePopupTitle')}
        description={t('welcome.welcomePopupText')}
        onPressConfirm={takeWelcomePebbles}
      />
      <LoadingView visible={isOpeningQuestion} />
      {Extras && (
        <Extras
          fcmToken={me.subset.__typename === 'ActiveUserSubset' ? (me.subset.fcmToken ?? '') : ''}
          marketingFacts={{ ...facts, qnaNumber: metaData.lastQnaNumber, locale: coupleLocale }}
          isFallbackAdVisible={nudge.isFallbackAdVisible}
          hideFallbackAd={nudge.hideFallbackAd}
        />
      )}
    </>
  );
}

type Latest = { lastQnaNumber: number; qnaAnswerStatus: string };

const useFreshQuestionList = ({ lastQnaNumber, qnaAnswerStatus }: Latest) => {
  const environment = useRelayEnvironment();
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new answer can leave the list behind, too.
  useEffect(() => {
    if (isFocused) invalidateStaleQuestionList(environment, lastQnaNumber);
  }, [environment, isFocused, lastQnaNumber, qnaAnswerStatus]);
};

const styles = {
  page: { flexGrow: 1 },
  room: { marginTop: 'auto' },
} as const;
