/*
 * Shows a nickname above that person's answer, or an invitation to write in a different colour
 * when the answer is empty.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = { nickname: string; text: string };

export function QnaAnswerBox({ nickname, text }: Props) {
  const { t } = useTranslation();
  const { mono500, mono800 } = usePairloTheme().theme.main.colors;
  // Colour and wording both test the text for being empty, so they switch together. Text made of
  // spaces alone counts as an answer.
  return (
    <View style={styles.box}>
      <Typography variant="username2" textAlign="left" style={styles.name}>
        {nickname}
      </Typography>
      <Typography
        variant="body3Regular"
        textAlign="left"
        style={{ color: text ? mono800 : mono500 }}
      >
        {text || t('sp0501.answerWrite')}
      </Typography>
    </View>
  );
}

const styles = {
  box: { minHeight: 80, gap: 4 },
  name: { fontSize: 12 },
} as const;
