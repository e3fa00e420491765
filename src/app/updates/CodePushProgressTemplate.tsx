import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { updates } from '#/platform/updates';
import { APP_MAX_WIDTH } from '#/ui/layout';
import { GIFS } from '#/ui/pictures/gifs';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Picture } from '#/ui/views/Picture';
import { ProgressBar } from '#/ui/views/ProgressBar';
import { codePushUtil } from './codePushUtil';

/** Loads the waiting update and restarts the app with it. */
export function CodePushProgressTemplate({ onFail }: { onFail: () => void }) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const [{ currentValue, totalValue }, setProgress] = useState({ currentValue: 0, totalValue: 1 });

  const load = useEffectEvent(async () => {
    try {
      await codePushUtil.manualSyncCodePush(
        (status) => {
          // "upToDate": the update was withdrawn meanwhile.
          if (status !== 'downloading') updates.restart();
        },
        ({ receivedBytes, totalBytes }) => {
          if (totalBytes > 0) setProgress({ currentValue: receivedBytes, totalValue: totalBytes });
        },
      );
    } catch {
      onFail();
    }
  });
  useEffect(() => {
    load();
  }, []);

  const percentage = Math.floor((currentValue / totalValue) * 100);
  return (
    <BackgroundImageView style={styles.page}>
      <View style={styles.content}>
        <Picture source={GIFS.DOWNLOAD_PROGRESS} resizeMode="contain" style={styles.animation} />
        <ProgressBar totalValue={totalValue} currentValue={currentValue} />
        <Typography variant="body2Bold" style={[styles.text, { color: colors.mono800 }]}>
          {`${t('codepush.updateProgress')} (${percentage}%)`}
        </Typography>
      </View>
      <Typography variant="body2Regular" style={styles.below}>
        {t('codepush.subDesc')}
      </Typography>
    </BackgroundImageView>
  );
}

const styles = {
  page: { width: '100%', maxWidth: APP_MAX_WIDTH, alignSelf: 'center' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 230, height: 230, marginBottom: 40 },
  text: { marginTop: 20 },
  below: { position: 'absolute', bottom: 40, alignSelf: 'center', textAlign: 'center' },
} as const;
