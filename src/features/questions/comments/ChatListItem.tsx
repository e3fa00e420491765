import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useClock } from '#/app/hooks/useClock';
import { Touchable } from '#/ui/buttons/Touchable';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { normalizeRelativeLocalTime } from '#/utils/dateTimeUtils';

export type Comment = {
  readonly id: string;
  readonly text: string;
  readonly createdAt: string;
  readonly isMine: boolean;
  /** While the server doesn't have it yet. */
  readonly delay?: 'sending' | 'noConnection';
};

type Props = {
  comment: Comment;
  partnerName: string;
  onLongPress: (comment: Comment) => void;
};

export function ChatListItem({ comment, partnerName, onLongPress }: Props) {
  const { text, createdAt, isMine, delay } = comment;
  const { t } = useTranslation();
  const age = useClock(() => normalizeRelativeLocalTime(new Date(createdAt)));
  const { mono100, mono200, mono800, bubbleLine } = usePairloTheme().theme.main.colors;

  return (
    <View style={styles.item}>
      {!isMine && (
        <Typography variant="username2" textAlign="left" style={[styles.name, { color: mono800 }]}>
          {partnerName || t('user.noPartner')}
        </Typography>
      )}
      <View style={[styles.row, isMine && styles.myRow]}>
        <Touchable
          accessibilityRole={isMine ? 'button' : undefined}
          activeOpacity={1}
          hitSlop={3}
          disabled={!isMine || Boolean(delay)}
          onLongPress={() => onLongPress(comment)}
          style={[
            styles.bubble,
            isMine ? styles.myBubble : styles.partnersBubble,
            { backgroundColor: isMine ? mono100 : mono200, borderColor: bubbleLine },
            delay && styles.unsent,
          ]}
        >
          <Typography variant="body2Regular" textAlign="left">
            {text}
          </Typography>
        </Touchable>
        <Typography variant="date1" numberOfLines={1} style={styles.time}>
          {delay ? t(`comment.${delay}`) : age}
        </Typography>
      </View>
    </View>
  );
}

const styles = {
  item: { paddingHorizontal: 20, paddingBottom: 10, gap: 4 },
  name: { marginLeft: 2 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  myRow: { flexDirection: 'row-reverse' },
  // The bubble gives way, the time never does.
  bubble: {
    flexShrink: 1,
    maxWidth: '90%',
    paddingVertical: 7,
    paddingHorizontal: 13,
    borderWidth: 1,
    borderRadius: 16,
  },
  unsent: { opacity: 0.6 },
  time: { flexShrink: 0 },
  myBubble: { borderTopRightRadius: 5 },
  partnersBubble: { borderTopLeftRadius: 5 },
} as const;
