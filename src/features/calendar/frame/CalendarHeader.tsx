import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useIsKinlogRenewalAvailable } from '#/features/calendar/useIsKinlogRenewalAvailable';
import { IconButton } from '#/ui/buttons/IconButton';
import { HEADER_HEIGHT } from '#/ui/layout';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = {
  year: string;
  month: string;
  isWeekMode?: boolean;
  isCurrentYear?: boolean;
  onPressHeaderLeft: () => void;
  onPressHeaderRight?: () => void;
};

export function CalendarHeader({
  year,
  month,
  isWeekMode = false,
  isCurrentYear = false,
  onPressHeaderLeft,
  onPressHeaderRight,
}: Props) {
  const { t } = useTranslation();
  // Icons and year would show through a photo that lies above the page, and has the lettering itself.
  const isFocused = useIsFocused();
  const { isKinlogRenewalAvailable } = useIsKinlogRenewalAvailable();
  return (
    <View style={styles.bar}>
      <View role="heading" style={[StyleSheet.absoluteFill, styles.title]}>
        {isWeekMode ? (
          <>
            <Typography variant="title1Bold">{month} </Typography>
            <Typography variant="body2Bold" style={styles.year}>
              {year}
            </Typography>
          </>
        ) : isCurrentYear || !isFocused ? (
          <Picture
            source={LOGOTYPES.KINLOG}
            label={t('home.tabKinlog')}
            resizeMode="contain"
            style={styles.lettering}
          />
        ) : (
          <Typography variant="title1Bold">{year}</Typography>
        )}
      </View>
      <IconButton
        source={isFocused ? (isWeekMode ? ICONS.BACK : ICONS.TUTORIAL) : undefined}
        aria-label={t(isWeekMode ? 'common.back' : 'sp0801.faq')}
        onPress={onPressHeaderLeft}
      />
      {isKinlogRenewalAvailable && (
        <IconButton
          source={isFocused ? ICONS.TIMELINE : undefined}
          aria-label={t('kinlog.tutorialTimelineBoth')}
          onPress={onPressHeaderRight}
        />
      )}
    </View>
  );
}

const styles = {
  bar: {
    alignSelf: 'stretch',
    height: HEADER_HEIGHT,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  year: { top: 2 },
  lettering: { width: 120, height: 30 },
} as const;
