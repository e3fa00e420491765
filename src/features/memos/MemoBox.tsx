import { format } from 'date-fns/format';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { IMAGES } from '../../ui/pictures/images';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { Typography } from '../../ui/text/Typography';
import { usePairloTheme } from '../../ui/theme/PairloThemeProvider';
import { Picture } from '../../ui/views/Picture';

type Props = { memo: string; name: string; date: string };

/** A memo on its paper. */
export function MemoBox({ memo, name, date }: Props) {
  return (
    <View style={styles.card}>
      <Picture source={IMAGES.BACKGROUND_MEMO} style={styles.paper} />
      <MemoInfo name={name} date={date} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.text}>
        <Typography variant="body3Regular" textAlign="left">
          {memo}
        </Typography>
      </ScrollView>
      <Picture source={LOGOTYPES.PAIRLO_LOGO} resizeMode="contain" style={styles.watermark} />
    </View>
  );
}

/** Who wrote it, and when. */
function MemoInfo({ name, date }: Omit<Props, 'memo'>) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  return (
    <View style={styles.info}>
      <Typography variant="username2" style={{ color: name ? colors.mono900 : colors.mono500 }}>
        {name || t('user.noPartner')}
      </Typography>
      <Typography variant="body3Regular" style={{ color: colors.mono500 }}>
        {format(date, 'MMM dd, yyyy')}
      </Typography>
    </View>
  );
}

const styles = {
  card: { width: 300, height: 351, paddingHorizontal: 20, paddingTop: 17 },
  paper: { position: 'absolute', top: 0, left: 0, width: 300, height: 351 },
  info: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10 },
  scroll: { height: 230, flexGrow: 0 },
  text: { paddingBottom: 10 },
  watermark: {
    position: 'absolute',
    left: 0,
    bottom: 15,
    width: 300,
    height: 25,
    opacity: 0.2,
  },
} as const;
