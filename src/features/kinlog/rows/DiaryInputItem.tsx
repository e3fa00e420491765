import { useTranslation } from 'react-i18next';
import type { KinlogInputItem } from '#/features/kinlog/kinlogTimelineListItem';
import { IMAGES } from '#/ui/pictures/kinlog';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { KinlogTimelineListItemLayout } from './KinlogTimelineListItemLayout';

type Props = { item: KinlogInputItem; onPressItem: (item: KinlogInputItem) => void };

/** Invites to write today's first entry. */
export function DiaryInputItem({ item, onPressItem }: Props) {
  const { t } = useTranslation();
  const { mono600 } = usePairloTheme().theme.main.colors;
  return (
    <KinlogTimelineListItemLayout onPress={() => onPressItem(item)}>
      <Picture source={IMAGES.KINLOG_DIARY_INPUT} style={styles.picture} />
      <Typography variant="username2" style={[styles.writer, { color: mono600 }]}>
        {item.nickname}
      </Typography>
      <Typography variant="body1Regular" textAlign="center" style={styles.text}>
        {t('kinlog.noScheduleToday')}
      </Typography>
    </KinlogTimelineListItemLayout>
  );
}

const styles = {
  picture: { width: 55, height: 48 },
  writer: { marginTop: 4, marginBottom: 2 },
  text: { maxWidth: 290 },
} as const;
