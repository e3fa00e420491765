import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import { QuestionBoxOrganizer } from '#/features/questions/questionBox/QuestionBoxOrganizer';
import type { Emotion } from '#/operations/qna/questionModel';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { POPUP_MARGIN_VALUE } from '#/ui/layout';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Typography } from '#/ui/text/Typography';
import { EmotionStateBox } from './EmotionStateBox';
import { Paper } from './Paper';
import { QnaAnswerBox } from './QnaAnswerBox';

type Props = {
  qnaFragmentRef: QnaFragment$key;
  emotionType?: Emotion;
  username: string;
  answer: string;
  visible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
};

/** Shows an answer once more, as it will stand on the card. */
export function QnaConfirmAnswerModalOrganizer({
  qnaFragmentRef,
  emotionType,
  username,
  answer,
  visible,
  onCancel,
  onConfirm,
}: Props) {
  const { t } = useTranslation();
  const { width } = useDimensions();

  return (
    <PopupModal visible={visible} label={t('sp0401.confirmAnswerText')}>
      <Paper style={[styles.card, { width: width - 2 * POPUP_MARGIN_VALUE }]}>
        <View style={[styles.emotion, !emotionType && styles.invisible]}>
          <EmotionStateBox emotion={emotionType} size={68} backgroundSize={86} />
        </View>
        <ScrollView style={styles.letter} contentContainerStyle={styles.letterContent}>
          <QuestionBoxOrganizer qnaFragmentRef={qnaFragmentRef} />
          <QnaAnswerBox nickname={username} text={answer} />
        </ScrollView>
        <Typography variant="body3Bold">{t('sp0401.confirmAnswerText')}</Typography>
        <ButtonPair
          width={120}
          height={44}
          left={{ title: t('common.back'), onPress: onCancel }}
          right={{ title: t('common.save'), onPress: onConfirm }}
          style={styles.buttons}
        />
      </Paper>
    </PopupModal>
  );
}

const styles = {
  card: { maxHeight: 522, flexShrink: 1, borderRadius: 5, padding: 20 },
  emotion: { alignItems: 'center' },
  invisible: { opacity: 0 },
  letter: { flexGrow: 0, flexShrink: 1, marginVertical: 10 },
  letterContent: { gap: 10 },
  buttons: { marginTop: 16 },
} as const;
