import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { BAR_HEIGHT, BAR_WIDTH } from './barSize';

type Props = { count: number; maxCount: number };

/** How many pieces of a theme the couple has. */
export function ProgressBar({ count, maxCount }: Props) {
  const { main } = usePairloTheme().theme;
  const sized = useSized();
  const width = sized((BAR_WIDTH * count) / maxCount);
  const height = sized(BAR_HEIGHT);
  return (
    <>
      {count > 0 && (
        <View
          style={{
            width,
            height,
            borderRadius: height / 2,
            backgroundColor: main.colors.emotionBasic[9],
          }}
        />
      )}
      <View style={styles.count}>
        <Typography variant="number6">{`${count}/${maxCount}`}</Typography>
      </View>
    </>
  );
}

const styles = {
  count: { position: 'absolute', inset: 0, top: 2, justifyContent: 'center' },
} as const;
