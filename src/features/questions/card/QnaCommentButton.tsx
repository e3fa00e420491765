import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useFragment } from 'react-relay';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { qnaFragment } from '#/operations/qna/Qna';
import { AnswerStatus } from '#/operations/qna/questionModel';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { qnaFragmentKey: QnaFragment$key; onPress?: () => void };

/** Who hasn't answered can't read the comments either: they would give the answer away. */
export function QnaCommentButton({ qnaFragmentKey, onPress }: Props) {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;
  const { isBookmarkAvailable } = useNewFeature().newFeaturesAvailable;
  const { answerStatus, commentCount } = useFragment(qnaFragment, qnaFragmentKey);
  const isLocked =
    answerStatus === AnswerStatus.NOBODY || answerStatus === AnswerStatus.ONLY_PARTNER;

  return (
    <View style={styles.row}>
      {/* With bookmarks, their toggle stands here. */}
      {!isBookmarkAvailable && isLocked && commentCount > 0 && (
        <Typography
          variant="body2Regular"
          textAlign="left"
          style={[styles.hint, { color: mono500 }]}
        >
          {t('sp0501.commentPlaceholder')}
        </Typography>
      )}
      <Pressable
        role="button"
        aria-label={`${t('sp0505.commentPlaceholder')} ${commentCount ?? 0}`}
        disabled={isLocked}
        onPress={onPress}
        style={[styles.button, isLocked && styles.locked]}
      >
        <Typography variant="body1Bold">{commentCount ?? 0}</Typography>
        <Picture source={ICONS.COMMENT} style={styles.icon} />
      </Pressable>
    </View>
  );
}

const styles = {
  row: { height: 50, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  hint: { flex: 1 },
  button: {
    alignSelf: 'stretch',
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  locked: { opacity: 0.5 },
  icon: { width: 32, height: 32 },
} as const;
