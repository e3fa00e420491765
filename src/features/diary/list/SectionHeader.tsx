import { View } from 'react-native';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { title: string; desc: string; isHidden?: boolean };

/** A chapter's name. One that is still closed has a lock. */
export function SectionHeader({ title, desc, isHidden = false }: Props) {
  const { mono400, mono800 } = usePairloTheme().theme.main.colors;
  const color = { color: isHidden ? mono400 : mono800 };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography variant="body1Bold" textAlign="left" role="heading" style={color}>
          {title}
        </Typography>
        <Typography variant="body2Regular" textAlign="left" style={color}>
          {desc}
        </Typography>
      </View>
      {isHidden && <Picture source={ICONS.LOCK2} style={styles.lock} />}
    </View>
  );
}

const styles = {
  row: { height: 64, flexDirection: 'row', alignItems: 'center', paddingLeft: 17, paddingRight: 8 },
  texts: { flex: 1 },
  lock: { width: 50, height: 50 },
} as const;
