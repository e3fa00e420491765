import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = { title: string; subTitle: string };

export function StepTitle({ title, subTitle }: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View style={styles.box}>
      <Typography variant="title1Bold" role="heading">
        {title}
      </Typography>
      <Typography variant="body2Regular" style={{ color: colors.mono700 }}>
        {subTitle}
      </Typography>
    </View>
  );
}

const styles = { box: { paddingTop: 36, paddingHorizontal: 20, gap: 2 } } as const;
