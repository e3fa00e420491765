/*
 * Stacks the couple's profile above the box with their days and gives each its way onward. A press
 * on the profile leads to the connect page, a press on the days to the Kinlog timeline if there is
 * one. The couple is handed to both children as a fragment key; only connectedAt is read here, to
 * decide on the timeline.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '../../__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery$data } from '../../__generated__/CoupleQuery.graphql';
import { useNewFeature } from '../../app/flags/useNewFeature';
import { NavigatorName, ScreenName } from '../../app/navigation/routeNames';
import { coupleInfoFragment } from '../../operations/couple/Couple';
import { CoupleProfile } from './CoupleProfile';
import { DDayBox } from './DDayBox';

type Props = { couple: NonNullable<CoupleQuery$data['couple']> };

/** The two, and their days together. */
export function AboveRoom({ couple }: Props) {
  const navigation = useNavigation();
  const { connectedAt } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { isKinlogRenewalAvailable, isLegacyKinlogTester } = useNewFeature().newFeaturesAvailable;
  // Only the renewed Kinlog has a timeline to open.
  const hasTimeline = Boolean(connectedAt) && isLegacyKinlogTester && isKinlogRenewalAvailable;
  // The box always gets this handler, so the check sits inside it: without a timeline the press
  // simply does nothing. The timeline lies within the calendar's own navigator, hence the nested
  // screen.
  const openTimeline = () => {
    if (hasTimeline)
      navigation.navigate(NavigatorName.CALENDAR_STACK, {
        screen: ScreenName.KINLOG_TIMELINE_PAGE,
      });
  };

  return (
    <View style={styles.box}>
      <CoupleProfile
        fragmentKey={couple}
        onPress={() => navigation.navigate(ScreenName.COUPLE_CONNECT_PAGE)}
      />
      <DDayBox fragmentKey={couple} onPress={openTimeline} />
    </View>
  );
}

const styles = {
  box: { alignItems: 'flex-end', paddingHorizontal: 12 },
} as const;
