/*
 * Gathers the couple, its metadata and the feature flags, works out what the home page should
 * offer next, and hands that to the room and the popups. The metadata becomes facts, the facts
 * become one status, and the status decides what a press does through doNext. Dormancy is worked
 * out beside it and shared by room and popups. A single openPopup value is the meeting point: the
 * room, the status press and the nudge all set it, and the popups read and clear it. After an
 * action, refetch brings new metadata and the round begins again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useFragment, useRelayEnvironment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { JoinLater } from '#/app/routes/JoinLater';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { DORMANT_MINIMUM_QUESTION } from '#/features/dormant/getDormantStatus';
import { useDormantStatus } from '#/features/dormant/useDormantStatus';
import { couple_MeAndPartnerFragment, coupleInfoFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { invalidateStaleQuestionList } from '#/operations/qna/invalidateStaleQuestionList';
import { APP_MAX_WIDTH } from '#/ui/layout';
import { LoadingView } from '#/ui/loading/LoadingView';
import { AfterFirstPaint } from '#/ui/views/AfterFirstPaint';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { AboveRoom } from './above/AboveRoom';
import { fittingRoomWidth } from './fittingRoomWidth';
import { HomeRoom } from './HomeRoom';
import { homeStatusRules } from './homeStatusRules';
import { PetCareRow } from './PetCareRow';
import type { HomePopup } from './popups/HomePopups';
import { useConnectionStart } from './useConnectionStart';
import { type HomeMetaData, useHomeMetaData } from './useHomeMetaData';
import { useNextQuestion } from './useNextQuestion';
import { useNudge } from './useNudge';
import { useStatusPress } from './useStatusPress';
import { useWidgetManager } from './useWidgetManager';

type Props = { couple: NonNullable<CoupleQuery$data['couple']> };

/**
 * The popups are imported on demand, so their code is no part of what the home page needs for its
 * first paint.
 */
const loadPopups = async () => (await import('./popups/HomePopups')).HomePopups;

/** The couple's room, and what there is to do next. */
export function HomeOrganizer({ couple }: Props) {
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { metaData, refetch, isRefetching } = useHomeMetaData();
  const info = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { me, partner } = useFragment<Couple_MeAndPartnerFragment$key>(
    couple_MeAndPartnerFragment,
    couple,
  );
  // A pet that waits to evolve is still what it was.
  const pet = metaData.evolvingPet ?? couple.activePet.pet;

  // Gets the pet chosen above, the same one that the room and the popups show, so the widget does
  // not run ahead of an evolution that is still waiting.
  useWidgetManager({ couple, pet });
  // True for BEFORE_CONNECT alone, whereas isCoupleConnected below asks for CONNECTED. The two are
  // not opposites: with any other status both are false.
  useConnectionStart(info.status === 'BEFORE_CONNECT', me.auth.provider);
  useFreshQuestionList(metaData);

  // The one set of inputs for the status rules, also handed to the room and, with the question
  // number and locale added, to the popups' marketing facts.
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

  const { isDormantAvailable } = useNewFeature().newFeaturesAvailable;
  // With the minimum of 2, a couple at question 1 has no dormant pet however long it waits; from
  // question 2 on it can have one.
  const canSleep = metaData.lastQnaNumber >= DORMANT_MINIMUM_QUESTION;
  // The tutorial is held back for as long as the couple can still set its Pairlo time, though the
  // pet may be dormant already.
  const dormancy = useDormantStatus({
    isDormantFeatureAvailable: isDormantAvailable && canSleep,
    isDormantTutorialAvailable: !metaData.canSetPairloTime && canSleep,
    qnaAnswerStatus: metaData.qnaAnswerStatus,
    lastQnaGenerateDateString: metaData.lastQnaGenerateDate,
    isNewQuestionAvailable: metaData.isNextQnaCreatable,
  });

  // Undefined means that no popup is open. As there is one value for all of them, opening one
  // replaces another.
  const [openPopup, setOpenPopup] = useState<HomePopup>();
  // Catches a memo or diary popup whose subject is gone, for instance when activeMemo becomes null
  // while the memo is being read. The state is reset during the render itself; on the next pass
  // openPopup is undefined, the condition is false and the rendering settles.
  const isOffTheWall =
    (openPopup === 'memo' && !couple.activeMemo) || (openPopup === 'diary' && !couple.activeDiary);
  // Else the partner's next one would open by itself.
  if (isOffTheWall) setOpenPopup(undefined);
  // Once opening a question has ended, the metadata is fetched again, since status and dormancy
  // both depend on the last question.
  const [openNextQuestion, isOpeningQuestion] = useNextQuestion({
    myId: me.id,
    partnerId: partner?.id,
    onEnd: refetch,
  });
  const nudge = useNudge({
    partnerName: getNickname(partner),
    qnaNumber: metaData.lastQnaNumber,
    // The nudge does not draw its ad itself; it asks for it here, and the popup shows like the
    // others.
    showFallbackAd: () => setOpenPopup('nudgeAd'),
  });
  // Used twice below, for a press on the status and as onWake, so waking the pet leads on to
  // whatever the status calls for.
  const [doNext, isPressWaiting] = useStatusPress({
    status,
    openNextQuestion,
    openPopup: setOpenPopup,
    isRefetching,
  });
  // The full width is only a first value; the first layout with a height replaces it. The room's
  // box keeps a ratio of 0.75, so a width of 300 takes 400 of height.
  const [roomWidth, setRoomWidth] = useState(APP_MAX_WIDTH);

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
        <PetCareRow />
        <View style={[styles.room, { maxWidth: roomWidth }]}>
          <AfterFirstPaint>
            <OpacityAnimatedView duration={1000}>
              <HomeRoom
                couple={couple}
                pet={pet}
                metaData={metaData}
                facts={facts}
                status={status}
                dormancy={dormancy}
                nudge={nudge}
                onPressStatus={doNext}
                openPopup={setOpenPopup}
                maxWidth={roomWidth}
              />
            </OpacityAnimatedView>
          </AfterFirstPaint>
        </View>
      </ScrollView>

      <JoinLater
        load={loadPopups}
        props={{
          open: openPopup,
          // The popups never close by themselves; they report here, and open turns undefined.
          onClose: () => setOpenPopup(undefined),
          couple,
          pet,
          dormancy,
          onWake: doNext,
          refetch,
          fcmToken: me.subset.__typename === 'ActiveUserSubset' ? (me.subset.fcmToken ?? '') : '',
          marketingFacts: { ...facts, qnaNumber: metaData.lastQnaNumber, locale: coupleLocale },
        }}
      />
      <LoadingView visible={isOpeningQuestion || isPressWaiting} />
    </>
  );
}

/**
 * Sees to it that a question list which has fallen behind the last question number is fetched
 * anew.
 */
const useFreshQuestionList = ({ lastQnaNumber, qnaAnswerStatus }: HomeMetaData) => {
  const environment = useRelayEnvironment();
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new answer can leave the list behind, too.
  useEffect(() => {
    // Does nothing while another page lies on top. Since isFocused is among the dependencies, a
    // change missed in that time is made up for on the return.
    if (isFocused) invalidateStaleQuestionList(environment, lastQnaNumber);
  }, [environment, isFocused, lastQnaNumber, qnaAnswerStatus]);
};

/**
 * The page grows to at least the height of the scroll view, and the automatic margin takes up what
 * is left, which pushes the room to the bottom edge.
 */
const styles = {
  page: { flexGrow: 1 },
  // Its place is free from the start, so that nothing above moves when the room comes.
  room: { marginTop: 'auto', width: '100%', aspectRatio: 0.75, alignSelf: 'center' },
} as const;
