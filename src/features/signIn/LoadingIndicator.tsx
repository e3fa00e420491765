import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { Overlay } from '#/ui/popups/Overlay';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';

/**
 * Holds the whole window while something runs that can't be taken back. It takes no focus: the
 * provider's own page may stand above it.
 */
export function LoadingIndicator({ visible }: { visible: boolean }) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  return (
    visible && (
      <Overlay>
        <OpacityAnimatedView style={styles.layer}>
          <View style={[styles.shade, { backgroundColor: colors.mono100 }]} />
          <ActivityIndicator
            size="large"
            color={colors.mono800}
            aria-label={t('reward.newsLoading')}
          />
        </OpacityAnimatedView>
      </Overlay>
    )
  );
}

const styles = {
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shade: { position: 'absolute', inset: 0, opacity: 0.5 },
} as const;
