/*
 * Offers two repairs, one that runs the app's initialisation again and one that replaces the push
 * token, with a leaflet explaining them. Both go through the same wrapper in useRepairs, which
 * lets one run at a time, shows the loading view meanwhile and passes failures to explainFailure.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { explainFailure } from '#/app/errors/explainFailure';
import { useAppInit } from '#/app/session/useAppInit';
import { push } from '#/platform/push';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { IMAGES } from '#/ui/pictures/couple';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SettingList } from '#/ui/rows/SettingList';
import { TextLines } from '#/ui/text/TextLines';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Picture } from '#/ui/views/Picture';

/** First aid: what helps against what. */
export function DataRefreshPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;
  const { isBusy, refreshData, refreshNotifications } = useRepairs();

  // Each repair takes two lines, its name in brackets and its description after a dash. The names
  // use the same translation keys as the rows above, so the leaflet and the rows can't drift
  // apart.
  const leaflet = [
    `[${t('sp0707.refreshData')}]`,
    `-${t('sp0707.refreshDataDescription')}`,
    `[${t('sp0707.refreshNoti')}]`,
    `-${t('sp0707.refreshNotiDescription')}`,
  ].join('\n');

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        leftIcon={ICONS.BACK}
        onPressLeft={() => navigation.goBack()}
      />
      <SettingList
        scrollEnabled={false}
        style={styles.list}
        items={[
          { title: t('sp0707.refreshData'), description: '', onPress: refreshData },
          { title: t('sp0707.refreshNoti'), description: '', onPress: refreshNotifications },
        ]}
      />
      <View style={styles.leaflet}>
        <Picture source={IMAGES.FIRST_AID} resizeMode="stretch" style={styles.paper} />
        <TextLines variant="description" style={{ color: colors.mono600 }}>
          {leaflet}
        </TextLines>
      </View>
      <LoadingView visible={isBusy} style={styles.belowLeaflet} />
    </BackgroundImageView>
  );
}

/** Long enough to be seen. */
const SHOWN_MS = 1_000;

/** One at a time. */
const useRepairs = () => {
  const { appInit } = useAppInit();
  const [isBusy, setIsBusy] = useState(false);
  // A ref changes at once, whereas isBusy changes only with the next render, so a quick second tap
  // could slip past a check of the state. Both repairs share it, so either one blocks the other.
  const isUnderWay = useRef(false);

  const once = (repair: () => Promise<unknown>) => async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsBusy(true);
    // The timer starts before the repair, so the two overlap: a repair of 300 ms keeps the loading
    // view for about 1000 ms, one of 2500 ms for no longer than it takes.
    const isSeen = new Promise((resolve) => setTimeout(resolve, SHOWN_MS));
    // A failure is explained at once, without waiting for the timer. Handling the rejection here
    // also lets the lines below run, without which the page would stay busy and refuse further
    // repairs.
    await repair().then(() => isSeen, explainFailure());
    isUnderWay.current = false;
    setIsBusy(false);
  };

  return {
    isBusy,
    refreshData: once(appInit),
    // The home page hears of the new token and tells the server.
    refreshNotifications: once(async () => {
      // Deleting comes first, or the token just fetched would be the one removed. If it fails, no
      // new token is asked for.
      await push.deleteToken();
      await push.getToken();
    }),
  };
};

const styles = {
  list: { flexGrow: 0, marginTop: 4 },
  leaflet: {
    width: '92%',
    maxWidth: 327,
    minHeight: 148,
    marginTop: 20,
    alignSelf: 'center',
    paddingTop: 36,
    paddingBottom: 18,
    paddingHorizontal: 12,
  },
  paper: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  belowLeaflet: { paddingTop: 200 },
} as const;
