import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { KinlogListSectionHeader } from '#/features/kinlog/rows/KinlogListSectionHeader';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

/** A day that nothing has been written on. */
export function KinlogTimelineListEmptyComponent({ eventDate }: { eventDate: Date }) {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  return (
    <>
      <KinlogListSectionHeader date={eventDate} />
      <View style={styles.invitation}>
        <Picture source={CALENDAR_IMAGES.EMPTY_SCHEDULE} style={styles.picture} />
        <Typography variant="body2Regular" style={{ color: mono400 }}>
          {t('kinlog.scheduleTitle')}
        </Typography>
      </View>
    </>
  );
}

const styles = {
  invitation: { marginTop: 132, alignItems: 'center', gap: 10 },
  picture: { width: 170, height: 113 },
} as const;
