/*
 * Takes the place of content that failed to load, either as a small part of a page or as a whole
 * page with its own header. There are two ways back. After a pause it waits for the connection and
 * calls onLoadAgain, which leaves the rest of the app running; the button restarts the app,
 * provided that the server answers. Two contexts shape it: OnPaper helps to decide between part
 * and page, and WayOut supplies the back button.
 */
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type DimensionValue, View } from 'react-native';
import { isServerThere, onConnectionReturn } from '#/platform/connection';
import { splash } from '#/platform/splash';
import { updates } from '#/platform/updates';
import { Button } from '#/ui/buttons/Button';
import { TextButton } from '#/ui/buttons/TextButton';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { TextLines } from '#/ui/text/TextLines';
import { Typography } from '#/ui/text/Typography';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { OnPaper } from '#/ui/views/onPaper';
import { Picture } from '#/ui/views/Picture';
import { WayOut } from './wayOut';

type Props = {
  onLoadAgain: () => void;
  isWholePage?: boolean;
  /**
   * Limits the height of the small part; the whole page takes no notice of it.
   */
  heightInSight?: DimensionValue;
  /**
   * Milliseconds before it starts waiting for the connection. This keeps a load that fails again
   * at once from being repeated without a break.
   */
  pauseBeforeLoading: number;
};

/** Loads again by itself once the server can be reached. */
export function ErrorFallbackOrganizer({
  onLoadAgain,
  isWholePage,
  heightInSight,
  pauseBeforeLoading,
}: Props) {
  const { t } = useTranslation();
  const isOnPaper = use(OnPaper);
  // Without a way out the header gets neither the back icon nor a handler.
  const leave = use(WayOut);
  const [isRestarting, setIsRestarting] = useState(false);

  // At start the splash would hide this screen for good.
  useEffect(() => splash.hide(), []);

  // Calls the latest onLoadAgain without being a dependency of the effect. Otherwise a parent that
  // passes a new function on each render would start the pause over each time.
  const loadAgain = useEffectEvent(onLoadAgain);
  useEffect(() => {
    // Unset until the timer has fired, because listening begins only then.
    let stopWaiting: (() => void) | undefined;
    const timer = setTimeout(() => {
      stopWaiting = onConnectionReturn(() => loadAgain());
    }, pauseBeforeLoading);
    // Covers both stages: before the timer fires there is only the timer to clear, afterwards the
    // listening has to end. Without this, a screen that is gone could still start a load.
    return () => {
      clearTimeout(timer);
      stopWaiting?.();
    };
  }, [pauseBeforeLoading]);

  const onPressReload = async () => {
    // Stays set when the restart goes ahead, so the button can't be pressed twice. Only the answer
    // that the server isn't there frees it again.
    setIsRestarting(true);
    // A browser that can't reach the server would put its own error page in our place.
    if (await isServerThere()) updates.restart();
    else setIsRestarting(false);
  };

  // A page that has its own head and a way out loses this part alone.
  if (isOnPaper && !isWholePage) {
    return (
      <View style={[styles.part, { maxHeight: heightInSight }]}>
        <Picture source={IMAGES.APP_ERROR} style={styles.smallPicture} resizeMode="contain" />
        <Typography variant="body2Regular">{t('errors.commonErrorTitle')}</Typography>
        <TextButton title={t('errors.reload')} onPress={onPressReload} disabled={isRestarting} />
      </View>
    );
  }
  return (
    <BackgroundImageView>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} leftIcon={leave && ICONS.BACK} onPressLeft={leave} />
      <View style={styles.body}>
        <TextLines variant="title3Bold">{t('errors.commonErrorTitle')}</TextLines>
        <Picture source={IMAGES.APP_ERROR} style={styles.picture} resizeMode="contain" />
      </View>
      <Typography variant="body1Regular">{t('errors.commonErrorDesc')}</Typography>
      <View style={styles.button}>
        <Button
          title={t('errors.reload')}
          onPress={onPressReload}
          isLoading={isRestarting}
          disabled={isRestarting}
        />
      </View>
    </BackgroundImageView>
  );
}

/**
 * The small picture may shrink below 100, so that the part still fits where heightInSight is low.
 */
const styles = {
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  picture: { width: 220, height: 220 },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 10 },
  smallPicture: { width: 100, height: 100, flexShrink: 1 },
  button: { alignItems: 'center', marginVertical: 20 },
} as const;
