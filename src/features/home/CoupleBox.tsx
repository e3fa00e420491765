/*
 * Shows the two names with a heart between them, the count of their days and a looping scene
 * beneath. Everything comes in as props and nothing is kept here. isConnected decides on the
 * colours of the heart and the partner's name, and on which sprite plays.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { dateTimeUtils } from '../../app/utils/dateTimeUtils';
import { ICONS } from '../../ui/pictures/icons';

import { HOME_NEED_CONNECT_SPRITE, SPRITE_IMAGES } from '../../ui/pictures/sprites';
import { Typography } from '../../ui/text/Typography';
import { usePairloTheme } from '../../ui/theme/PairloThemeProvider';
import { Picture } from '../../ui/views/Picture';
import { LoopingSprite } from '../accounts/connecting/LoopingSprite';

type Props = {
  myName: string;
  partnerName: string;
  startDate: string | null;
  isConnected: boolean;
};

export function CoupleBox({ myName, partnerName, startDate, isConnected }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // Worked out anew on each render from the start date; null is handed on as it is, so the helper
  // settles what a couple without a date gets to see.
  const days = dateTimeUtils.getDaysDifferenceFromDDay({ startDateString: startDate });

  // A partner without a name, be it an empty string, is shown with the translated placeholder. The
  // sprite's key changes with isConnected, so a new connection mounts a fresh LoopingSprite
  // instead of passing another sheet to one that is already running; the width changes along with
  // it, 221 when connected and 190 when not.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Typography variant="title1Bold" numberOfLines={1} style={styles.name}>
          {myName}
        </Typography>
        <Picture
          source={ICONS.HEART}
          tintColor={isConnected ? colors.main700 : colors.mono400}
          style={styles.heart}
        />
        <Typography
          variant="title1Bold"
          numberOfLines={1}
          style={[styles.name, !isConnected && { color: colors.mono500 }]}
        >
          {partnerName || t('user.noPartner')}
        </Typography>
      </View>
      <View style={styles.row}>
        <Typography variant="title3Regular">{t('dateInfo.leftText')}</Typography>
        <Typography variant="number2">{days}</Typography>
        <Typography variant="title3Regular">{t('dateInfo.rightText')}</Typography>
      </View>

      <View style={styles.scene}>
        <View style={[styles.patch, { backgroundColor: colors.patch }]} />
        <LoopingSprite
          key={String(isConnected)}
          sprite={isConnected ? SPRITE_IMAGES.COUPLE_CONNECT : HOME_NEED_CONNECT_SPRITE}
          width={isConnected ? 221 : 190}
        />
      </View>
    </View>
  );
}

/**
 * Names are held to 140 points and one line, so a long one is cut off and cannot push the heart
 * aside. The patch lies out of the flow behind the sprite, and its radius of 95 is half its height
 * of 190, which rounds both ends fully.
 */
const styles = {
  box: { flex: 1, alignItems: 'center', paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  name: { maxWidth: 140 },
  heart: { width: 18, height: 18 },
  scene: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  patch: { position: 'absolute', width: 280, height: 190, borderRadius: 95, opacity: 0.6 },
} as const;
