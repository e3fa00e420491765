/*
 * Lays out the strip above the room: the countdown to the next question and the couple's names in
 * one row, and their days together below. Each child reads its own fragment from the same couple,
 * and this component adds where the presses lead. The end of the countdown is passed up through
 * onPairloTime, so the parent decides what to load.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { HEIGHT_ABOVE_ROOM } from '#/features/home/fittingRoomWidth';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import type { AnswerStatus } from '#/operations/qna/questionModel';
import { CoupleProfile } from './CoupleProfile';
import { DDayBox } from './DDayBox';
import { PairloTimeBox } from './PairloTimeBox';

type Props = {
  couple: NonNullable<CoupleQuery$data['couple']>;
  qnaAnswerStatus: AnswerStatus;
  isNextQnaCreatable: boolean;
  /** The next question is due. */
  onPairloTime: () => void;
};

/** The two, their days together, and how long until their next question. */
export function AboveRoom({ couple, onPairloTime, ...question }: Props) {
  const navigation = useNavigation();
  const { connectedAt } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { isKinlogRenewalAvailable, isLegacyKinlogTester } = useNewFeature().newFeaturesAvailable;
  // Only the renewed Kinlog has a timeline to open.
  const hasTimeline = Boolean(connectedAt) && isLegacyKinlogTester && isKinlogRenewalAvailable;
  const openTimeline = () => {
    // Without a timeline the days can still be pressed, but nothing opens.
    if (hasTimeline)
      navigation.navigate(NavigatorName.CALENDAR_STACK, {
        screen: ScreenName.KINLOG_TIMELINE_PAGE,
        pop: true,
      });
  };

  // With box-none the empty parts of the strip let touches through to what lies beneath, while the
  // children still take theirs.
  return (
    <View pointerEvents="box-none" style={styles.box}>
      <View pointerEvents="box-none" style={styles.row}>
        <PairloTimeBox fragmentKey={couple} onEnd={onPairloTime} {...question} />
        <CoupleProfile
          fragmentKey={couple}
          onPress={() => navigation.navigate(ScreenName.COUPLE_CONNECT_PAGE)}
        />
      </View>
      <DDayBox fragmentKey={couple} onPress={openTimeline} />
    </View>
  );
}

/**
 * The height is the constant that fittingRoomWidth exports, so change it there and not here.
 */
const styles = {
  box: { zIndex: 1, height: HEIGHT_ABOVE_ROOM, alignItems: 'flex-end', paddingHorizontal: 12 },
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
} as const;
