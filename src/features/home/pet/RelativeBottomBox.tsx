import { type ImageSourcePropType, View } from 'react-native';
import { Typography } from '../../../ui/text/Typography';
import { Picture } from '../../../ui/views/Picture';
import { useShrinkage } from '../../petRoom/roomContext';

type Props = {
  bottomBoxBackgroundSource: ImageSourcePropType;
  isTextDisplay: boolean;
  description: string;
  /** Handed in by the strip that it covers. */
  height?: number;
};

/** What the pet says, on a sheet of its own. */
export function RelativeBottomBox({
  bottomBoxBackgroundSource,
  isTextDisplay,
  description,
  height = 0,
}: Props) {
  const scale = useShrinkage();
  return (
    <View aria-live="polite" style={[styles.box, { height: height + 20 * scale }]}>
      <Picture source={bottomBoxBackgroundSource} style={styles.sheet} />
      {isTextDisplay && <Typography variant="body1Bold">{description}</Typography>}
    </View>
  );
}

const styles = {
  box: { width: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  sheet: { position: 'absolute', width: '100%', height: '100%' },
} as const;
