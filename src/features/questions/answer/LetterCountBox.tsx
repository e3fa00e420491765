/*
 * Shows the number of letters written next to the number allowed, with a warning once there are
 * too many.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';

type Props = { currentLength: number; maxLength: number };

export function LetterCountBox({ currentLength, maxLength }: Props) {
  const { t } = useTranslation();
  // The limit itself is still allowed: 100 of 100 looks normal, 101 turns red-flagged as an error.
  // Nothing is cut off here.
  const isOver = currentLength > maxLength;
  const limit = ` / ${maxLength}`;

  // The warning's element stays even when it has no text, as its flex keeps the count at the right
  // edge.
  return (
    <View style={styles.row}>
      <Typography variant="error" numberOfLines={2} textAlign="left" style={styles.warning}>
        {isOver && t('sp0401.warningAnswerOver')}
      </Typography>
      <Typography variant="description" numberOfLines={2}>
        <Typography variant={isOver ? 'error' : 'description'} style={styles.count}>
          {currentLength}
        </Typography>
        {limit}
      </Typography>
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  warning: { flex: 1 },
  // Digits of one width, or the line would shake while somebody types.
  count: { fontVariant: ['tabular-nums'] },
} as const;
