/*
 * Centres a looping loading sprite and announces it to screen readers as a progress bar with a
 * translated label.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { LOADING_SPRITES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';

/**
 * Sets the width only; LoopingSprite is given no height.
 */
export function LoadingAnimation({ size = 120 }: { size?: number }) {
  const { t } = useTranslation();
  return (
    <View role="progressbar" aria-label={t('reward.newsLoading')} style={styles.box}>
      <LoopingSprite sprite={LOADING_SPRITES.indicator1} width={size} />
    </View>
  );
}

const styles = { box: { alignItems: 'center', justifyContent: 'center' } } as const;
