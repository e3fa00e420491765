import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, View } from 'react-native';
import { splash } from '../../platform/splash';
import { updates } from '../../platform/updates';
import { Button } from '../../ui/buttons/Button';
import { SubHeader } from '../../ui/headers/SubHeader';
import { IMAGES } from '../../ui/pictures/images';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { Typography } from '../../ui/text/Typography';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';
import { isServerReachable } from './isServerReachable';

const LOOK_AGAIN_MS = 2_000;

type Props = {
  loadAgain: () => void;
  /** What fails again though the server answers is no lost connection: only a restart helps. */
  hasLoadedAgain: boolean;
};

export function ErrorFallbackOrganizer({ loadAgain, hasLoadedAgain }: Props) {
  const { t } = useTranslation();
  const [isRestarting, setIsRestarting] = useState(false);

  const onConnectionBack = useEffectEvent(loadAgain);
  useEffect(() => {
    // At start the splash still covers everything.
    splash.hide();

    let wasAway = !hasLoadedAgain;
    let isLooking = false;
    const timer = setInterval(async () => {
      if (isLooking) return;
      isLooking = true;
      const isReachable = await isServerReachable();
      isLooking = false;
      if (!isReachable) wasAway = true;
      else if (wasAway) onConnectionBack();
    }, LOOK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [hasLoadedAgain]);

  // Without the server a browser couldn't even load the page again.
  const onPressReload = async () => {
    setIsRestarting(true);
    if (await isServerReachable()) updates.restart();
    else setIsRestarting(false);
  };

  return (
    <BackgroundImageView>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} />
      <View style={styles.body}>
        <Typography variant="title3Bold">{t('errors.commonErrorTitle')}</Typography>
        <Image source={IMAGES.APP_ERROR} style={styles.picture} resizeMode="contain" />
      </View>
      <Typography variant="body1Regular">{t('errors.commonErrorDesc')}</Typography>
      <View style={styles.button}>
        <Button title={t('errors.reload')} onPress={onPressReload} isLoading={isRestarting} />
      </View>
    </BackgroundImageView>
  );
}

const styles = {
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 220, height: 220 },
  button: { alignItems: 'center', marginVertical: 20 },
} as const;
