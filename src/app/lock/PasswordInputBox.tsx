/*
 * Lays twelve cells out in rows of three: the digits 1 to 9, then an empty cell, 0 and the delete
 * button. It keeps nothing of what is entered and only reports each press.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { PasswordButton } from './PasswordButton';

type Props = { onPressNumber: (digit: number) => void; onPressDelete: () => void };

/**
 * 0 is left out, as it comes after the empty cell that keeps it in the middle.
 */
const DIGITS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export function PasswordInputBox({ onPressNumber, onPressDelete }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const key = (digit: number) => (
    <View key={digit} style={styles.cell}>
      <PasswordButton title={`${digit}`} onPress={() => onPressNumber(digit)} />
    </View>
  );
  return (
    <View style={styles.box}>
      {DIGITS.map(key)}
      <View style={styles.cell} />
      {key(0)}
      <View style={styles.cell}>
        <IconButton
          source={ICONS.BACK}
          size={32}
          tintColor={colors.button500}
          aria-label={t('common.delete')}
          onPress={onPressDelete}
        />
      </View>
    </View>
  );
}

/**
 * Three cells take 99.99% of the width, so the third still fits in its row and the fourth wraps.
 */
const styles = {
  box: { width: '100%', maxWidth: 300, flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '33.33%',
    minHeight: 94,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
} as const;
