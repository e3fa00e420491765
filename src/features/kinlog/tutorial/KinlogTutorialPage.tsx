import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { KINLOG_TUTORIAL_NOTION_URL } from '#/app/config/constants';
import { ScreenName } from '#/app/routes/routeNames';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import { Button } from '#/ui/buttons/Button';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { useOnce } from '#/ui/hooks/useOnce';
import { StepPager } from '#/ui/pager/StepPager';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { KinlogTutorialPageIndicator } from './KinlogTutorialPageIndicator';
import {
  KinlogTutorialStep1,
  KinlogTutorialStep2,
  KinlogTutorialStep3,
  KinlogTutorialStep4,
} from './KinlogTutorialSteps';

/** What the Kinlog is for, until the user has read or left it. */
export function KinlogTutorialPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [page, setPage] = useState(0);
  const [, setIsSeen] = useStoredBoolean(STORAGE.IS_KINLOG_TUTORIAL_PRESSED);
  useEffect(() => track(EventKey.KINLOG_TUTORIAL_PAGEVIEW), []);

  const close = useOnce(() => {
    setIsSeen(true);
    navigation.goBack();
  });
  return (
    <LeavablePage title={LOGOTYPES.KINLOG} onLeave={close}>
      <StepPager step={page} onChangeStep={setPage} canSwipe={page > 0}>
        <KinlogTutorialStep1 />
        <KinlogTutorialStep2 />
        <KinlogTutorialStep3 />
        <KinlogTutorialStep4 />
      </StepPager>
      <View style={styles.foot}>
        {page === 0 && <Button title={t('kinlog.tutorialStart')} onPress={() => setPage(1)} />}
        {(page === 1 || page === 2) && (
          <KinlogTutorialPageIndicator dotLength={3} activeDotIndex={page - 1} />
        )}
        {page === 3 && (
          <ButtonPair
            left={{
              title: t('notice.noticeDetail'),
              onPress: () =>
                navigation.navigate(ScreenName.WEB_PAGE, { uri: KINLOG_TUTORIAL_NOTION_URL }),
            }}
            right={{
              title: t('kinlog.tutorialStart'),
              onPress() {
                if (close()) track(EventKey.KINLOG_TUTORIAL_SUCCESS);
              },
            }}
            style={styles.buttons}
          />
        )}
      </View>
    </LeavablePage>
  );
}

const styles = {
  foot: { height: 99, alignItems: 'center', justifyContent: 'center' },
  buttons: { gap: 10 },
} as const;
