import { useNavigation } from '@react-navigation/native';
import type { CoupleMineralFragment$key } from '../../../__generated__/CoupleMineralFragment.graphql';
import { useNewFeature } from '../../../app/flags/useNewFeature';
import { SubHeader } from '../../../ui/headers/SubHeader';
import { ICONS } from '../../../ui/pictures/icons';
import { LOGOTYPES } from '../../../ui/pictures/logotypes';
import { DiaryPurse } from '../DiaryPurse';

/** Where Kinlog has the main tab, the diary is a page that can be left. */
export function DiaryListHeader({ couple }: { couple: CoupleMineralFragment$key }) {
  const navigation = useNavigation();
  const { isKinlogRenewalAvailable, isLegacyKinlogTester } = useNewFeature().newFeaturesAvailable;
  return isKinlogRenewalAvailable || isLegacyKinlogTester ? (
    <SubHeader
      title={LOGOTYPES.DIARY}
      rightIcon={ICONS.LEAVE}
      onPressRight={() => navigation.goBack()}
    />
  ) : (
    <DiaryPurse couple={couple} />
  );
}
