/*
 * Shows the price of a draw on a tinted button and passes a press on to the parent, which decides
 * what follows. The former price appears struck through only when it differs from the current one:
 * 300 and 240 show both, 240 and 240 show a single number. The spoken label names the current cost
 * alone.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ButtonFace } from '#/ui/buttons/ButtonFace';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/petSkins';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { cost: number; originalCost: number; disabled?: boolean; onPress: () => void };

/** Offers a draw for its price in pebbles. */
export function GachaButton({ cost, originalCost, disabled = false, onPress }: Props) {
  const { t } = useTranslation();
  // Being disabled changes three things together: the press is blocked, the tint turns grey, and
  // the whole face, price included, drops to half opacity.
  const { colors } = usePairloTheme().theme.main;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      hitSlop={7}
      aria-label={`${t('petSkin.bundlePurchaseGachaButton')}, ${cost} ${t('common.pebble')}`}
    >
      <ButtonFace
        source={IMAGES.BUTTON}
        tintColor={disabled ? colors.mono300 : colors.button500}
        style={[styles.face, disabled && styles.disabled]}
      >
        <Picture source={IMAGES.PEBBLE} style={styles.pebble} />
        <View style={styles.prices}>
          {originalCost !== cost && (
            <Typography variant="number4" style={[styles.former, { color: colors.mono600 }]}>
              {originalCost}
            </Typography>
          )}
          <Typography variant="number4">{cost}</Typography>
        </View>
      </ButtonFace>
    </Touchable>
  );
}

const styles = {
  face: { height: 50 },
  disabled: { opacity: 0.5 },
  pebble: { width: 30, height: 30, marginRight: 12 },
  prices: { flexDirection: 'row', gap: 4 },
  former: { textDecorationLine: 'line-through' },
} as const;
