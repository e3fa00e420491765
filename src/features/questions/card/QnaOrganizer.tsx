import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useFragment } from 'react-relay';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import { BookmarkButton } from '#/features/questions/bookmark/BookmarkButton';
import { QuestionBoxOrganizer } from '#/features/questions/questionBox/QuestionBoxOrganizer';
import { qnaFragment } from '#/operations/qna/Qna';
import { AnswerStatus, convertEmotionToEnum } from '#/operations/qna/questionModel';
import { IconButtonMediumPrimary } from '#/ui/buttons/IconButtonMediumPrimary';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { EmotionAnswerBox } from './EmotionAnswerBox';
import { EmotionsStatusBox } from './EmotionsStatusBox';
import { QnaCommentButton } from './QnaCommentButton';

type Props = {
  qnaFragmentKey: QnaFragment$key;
  /** Nobody to share the question with yet: an invitation takes the partner's place. */
  isNewSingleUser?: boolean;
  myName: string;
  partnerName: string;
  onPressMyAnswerArea?: () => void;
  onPressComment?: () => void;
  onPressInvite?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One question as a page, with both answers. */
export function QnaOrganizer({
  qnaFragmentKey,
  isNewSingleUser = false,
  myName,
  partnerName,
  onPressMyAnswerArea,
  onPressComment,
  onPressInvite,
  style,
}: Props) {
  const { t } = useTranslation();
  const { main700, mono200 } = usePairloTheme().theme.main.colors;
  const { myAnswer, partnerAnswer, answerStatus } = useFragment(qnaFragment, qnaFragmentKey);

  return (
    <View style={[styles.card, style]}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
        <View style={styles.emotions}>
          <Typography variant="emotion">{t('sp0501.emotionTitle')}</Typography>
          <EmotionsStatusBox
            leftEmotion={convertEmotionToEnum(myAnswer?.emotion)}
            rightEmotion={convertEmotionToEnum(partnerAnswer?.emotion)}
            isNewSingleUser={isNewSingleUser}
            emotionSize={67}
            backgroundSize={100}
          />
        </View>

        <QuestionBoxOrganizer qnaFragmentRef={qnaFragmentKey} isHighlightVisible />

        <Pressable
          role={myAnswer ? undefined : 'button'}
          disabled={Boolean(myAnswer)}
          onPress={onPressMyAnswerArea}
          style={styles.myAnswer}
        >
          {!myAnswer && (
            <Picture source={IMAGES.WAITING_FRAME} resizeMode="stretch" style={styles.frame} />
          )}
          <EmotionAnswerBox name={myName} isMine textValue={myAnswer?.text} grayMode={!myAnswer} />
          {!myAnswer && <Picture source={ICONS.EDIT} tintColor={main700} style={styles.pencil} />}
        </Pressable>

        {!isNewSingleUser && (
          <EmotionAnswerBox
            name={partnerName || t('user.noPartner')}
            isMine={false}
            textValue={partnerAnswer?.text}
            placeholder={t('sp0501.opponentAnswerWrite')}
            blurMode={answerStatus === AnswerStatus.ONLY_PARTNER}
          />
        )}
      </ScrollView>

      {isNewSingleUser ? (
        <View style={styles.invitation}>
          <Typography variant="body1Bold">{t('connectUser.notice')}</Typography>
          <IconButtonMediumPrimary
            title={t('invitation.invitation')}
            iconProps={{ source: ICONS.LETTER }}
            width={160}
            onPress={onPressInvite}
          />
        </View>
      ) : (
        <View style={[styles.bar, { borderTopColor: mono200 }]}>
          <QnaCommentButton qnaFragmentKey={qnaFragmentKey} onPress={onPressComment} />
          <BookmarkButton qnaFragmentKey={qnaFragmentKey} style={styles.bookmark} />
        </View>
      )}
    </View>
  );
}

const styles = {
  card: { flex: 1 },
  page: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 10 },
  emotions: { alignItems: 'center', gap: 19, marginBottom: 30 },
  myAnswer: { marginVertical: 20 },
  // All text keeps one left edge, so the frame stands out around it.
  frame: {
    position: 'absolute',
    top: -10,
    bottom: 2,
    left: -12,
    right: -12,
    width: 'auto',
    height: 'auto',
  },
  pencil: { position: 'absolute', right: 8, top: 22, width: 24, height: 24 },
  invitation: { alignItems: 'center', gap: 12, paddingBottom: 20 },
  bar: { borderTopWidth: 1 },
  bookmark: { position: 'absolute', top: 8, left: 16 },
} as const;
