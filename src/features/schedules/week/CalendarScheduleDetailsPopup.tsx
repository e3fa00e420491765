import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type ViewInstance } from 'react-native';
import { SHARE_OPTIONS } from '#/app/config/constants';
import { useCaptureAndShare } from '#/app/hooks/useCaptureAndShare';
import { useIsConnected } from '#/app/session/useIsConnected';
import { getSealSprite } from '#/features/calendar/seals/sealSprite';
import type { Schedule } from '#/features/schedules/useSchedules';
import { writerOf } from '#/features/schedules/writerOf';
import { Button } from '#/ui/buttons/Button';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { PopupModal } from '#/ui/popups/PopupModal';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';

type Props = {
  isVisible: boolean;
  /** Stays while the card fades out. */
  data: Schedule;
  formattedDay: string;
  /** The next nudge costs an ad. */
  needsAd: boolean;
  onClose: () => void;
  onNudge: (id: string) => void;
  onOpenOptions: (schedule: Schedule) => void;
};

/** One schedule on a card, which can be shared as it is. */
export function CalendarScheduleDetailsPopup({
  isVisible,
  data,
  formattedDay,
  needsAd,
  onClose,
  onNudge,
  onOpenOptions,
}: Props) {
  const { t } = useTranslation();
  const isConnected = useIsConnected();
  const { mono600 } = usePairloTheme().theme.main.colors;
  const card = useRef<ViewInstance>(null);
  const [isSharing, { captureAndShare }] = useCaptureAndShare(card, SHARE_OPTIONS);
  const { seal, title } = data;
  const sprite = seal && getSealSprite(seal);
  const buttonWidth = needsAd ? 170 : 110;
  return (
    <PopupModal visible={isVisible} label={title} onBack={onClose} closesBeside>
      <View ref={card} collapsable={false} style={styles.card}>
        <BackgroundImageView edges={[]} style={styles.paper}>
          <View style={styles.content}>
            <View style={styles.icons}>
              <IconButton
                source={ICONS.MORE}
                size={32}
                aria-label={t('common.edit')}
                onPress={() => onOpenOptions(data)}
              />
              <IconButton
                source={ICONS.SHARE}
                size={32}
                disabled={isSharing}
                aria-label={t('sp1203.buttonLeft')}
                onPress={captureAndShare}
              />
            </View>
            <View style={styles.seal}>
              {sprite && (
                <LoopingSprite
                  key={`${seal.themeType}-${seal.sealType}`}
                  sprite={sprite}
                  width={68}
                />
              )}
            </View>
            <View style={styles.details}>
              <Typography
                variant="username1"
                textAlign="left"
                style={[styles.day, { color: mono600 }]}
              >
                {formattedDay}
              </Typography>
              <Typography variant="username2" textAlign="left" style={{ color: mono600 }}>
                {writerOf(data) ?? t('user.noPartner')}
              </Typography>
              <Typography variant="body2Bold" textAlign="left" style={styles.title}>
                {title}
              </Typography>
            </View>
            <Button
              title={t(needsAd ? 'sp0307.forkCharge' : 'kinlog.notifySchedule')}
              textVariant="body1Regular"
              size="medium"
              width={buttonWidth}
              height={34}
              disabled={!isConnected}
              onPress={() => onNudge(data.id)}
              style={{ minWidth: buttonWidth }}
            />
          </View>
        </BackgroundImageView>
      </View>
    </PopupModal>
  );
}

const styles = {
  card: { width: '100%', minHeight: 340, borderRadius: 5, overflow: 'hidden' },
  paper: { minHeight: 340 },
  content: { flex: 1, alignItems: 'center', paddingTop: 12, paddingBottom: 22 },
  icons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  seal: { height: 68 },
  details: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 30, paddingVertical: 16 },
  day: { fontSize: 12 },
  title: { maxWidth: 260, marginTop: 8 },
} as const;
