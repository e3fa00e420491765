import { isSameDay } from 'date-fns/isSameDay';
import { useTranslation } from 'react-i18next';
import { useClock } from '#/app/hooks/useClock';
import { useToday } from '#/app/hooks/useToday';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { getSealSprite } from '#/features/calendar/seals/sealSprite';
import type { KinlogEntryItem } from '#/features/kinlog/kinlogTimelineListItem';
import { CALENDAR_ICONS, CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { SpriteSheet } from '#/ui/sprites/SpriteSheet';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { KinlogTimelineListItemLayout } from './KinlogTimelineListItemLayout';

const SEAL_SIZE = 55;

type Props = {
  item: KinlogEntryItem;
  onPressItem?: (item: KinlogEntryItem) => void;
  onLongPressItem: (item: KinlogEntryItem) => void;
};

/** Something that one of them has written, or a day that comes by itself. */
export function CommonListItem({ item, onPressItem, onLongPressItem }: Props) {
  const { t } = useTranslation();
  const { mono600 } = usePairloTheme().theme.main.colors;
  const isNew = useClock(() => calendarUtils.isNew(item.createdAt));
  const isForBoth = item.type === 'KINLOG_ANNIVERSARY' || item.isWithUs;
  return (
    <KinlogTimelineListItemLayout
      onPress={onPressItem && (() => onPressItem(item))}
      onLongPress={() => onLongPressItem(item)}
    >
      {isNew && <Picture source={CALENDAR_IMAGES.NEW_LABEL} style={styles.newLabel} />}
      {item.isRepresented && (
        <Picture source={CALENDAR_ICONS.PIN} label={t('kinlog.pinned')} style={styles.pin} />
      )}
      <EntrySeal {...item} />
      <Typography variant="username2" style={[styles.writer, { color: mono600 }]}>
        {isForBoth ? t('kinlog.withUs') : item.writerNickname || t('user.noPartner')}
      </Typography>
      <Typography variant="body1Regular" textAlign="center" style={styles.text}>
        {item.description}
      </Typography>
    </KinlogTimelineListItemLayout>
  );
}

function EntrySeal({
  seal: { sealThemeType, sealType },
  eventDate,
  shouldPlaySeal,
}: KinlogEntryItem) {
  const isToday = isSameDay(eventDate, useToday());
  const sprite = getSealSprite({ themeType: sealThemeType, sealType });
  if (!sprite) return null;
  // A row that is used again for another entry starts its seal anew.
  const key = `${sealThemeType}-${sealType}`;
  return shouldPlaySeal || isToday ? (
    <LoopingSprite key={key} sprite={sprite} width={SEAL_SIZE} />
  ) : (
    <SpriteSheet key={key} {...sprite} width={SEAL_SIZE} />
  );
}

const styles = {
  newLabel: { position: 'absolute', top: 0, left: 4, width: 30, height: 30 },
  pin: { position: 'absolute', top: 0, right: 0, width: 24, height: 24 },
  writer: { marginTop: 4, marginBottom: 2 },
  text: { maxWidth: 290 },
} as const;
