import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Typography } from '../text/Typography';
import { usePairloTheme } from '../theme/PairloThemeProvider';

type Props = {
  titles: readonly string[];
  index: number;
  onTurn: (index: number) => void;
  textSize?: 'body1' | 'body2';
  style?: StyleProp<ViewStyle>;
};

/** The titles above `SwipedTabs`. */
export function TabTitles({ titles, index, onTurn, textSize = 'body2', style }: Props) {
  const { mono800 } = usePairloTheme().theme.main.colors;
  return (
    <View role="tablist" style={[styles.row, style]}>
      {titles.map((title, at) => {
        const isChosen = at === index;
        return (
          <Touchable
            key={title}
            accessibilityRole="tab"
            aria-selected={isChosen}
            activeOpacity={1}
            onPress={() => onTurn(at)}
            style={[styles.tab, { borderBottomColor: isChosen ? mono800 : 'transparent' }]}
          >
            <Typography variant={`${textSize}${isChosen ? 'Bold' : 'Regular'}`}>{title}</Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', height: 44 },
  tab: { flex: 1, justifyContent: 'center', borderBottomWidth: 1 },
} as const;
