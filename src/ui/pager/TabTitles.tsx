/*
 * Draws a row of equally wide tabs and reports the place of the pressed one through `onTurn`. It
 * keeps no choice of its own: the mark moves only when the caller passes a new `index`. A press on
 * the chosen tab is reported too.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = {
  /**
   * Each title is also its tab's key, so no two may be alike.
   */
  titles: readonly string[];
  index: number;
  onTurn: (index: number) => void;
  textSize?: 'body1' | 'body2';
  /** Underlines the chosen title by hand instead of its whole tab, and pales the others. */
  isDrawn?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The titles above `SwipedTabs`. */
export function TabTitles({
  titles,
  index,
  onTurn,
  textSize = 'body2',
  isDrawn = false,
  style,
}: Props) {
  const { mono500, mono800 } = usePairloTheme().theme.main.colors;
  return (
    <View role="tablist" style={[styles.row, style]}>
      {titles.map((title, at) => {
        // Bold lettering marks the choice in both looks; `isDrawn` decides between the tab's
        // border and the picture. The border only turns transparent, so its 1 unit stays and
        // nothing shifts.
        const isChosen = at === index;
        return (
          <Touchable
            key={title}
            accessibilityRole="tab"
            aria-selected={isChosen}
            activeOpacity={1}
            onPress={() => onTurn(at)}
            style={[
              styles.tab,
              { borderBottomColor: isChosen && !isDrawn ? mono800 : 'transparent' },
            ]}
          >
            <View style={styles.title}>
              <Typography
                variant={`${textSize}${isChosen ? 'Bold' : 'Regular'}`}
                style={isDrawn && !isChosen && { color: mono500 }}
              >
                {title}
              </Typography>
              {isDrawn && isChosen && (
                <Picture
                  source={IMAGES.INPUT_LINE}
                  tintColor={mono800}
                  resizeMode="stretch"
                  style={styles.line}
                />
              )}
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * `title` shrinks to its text, so `line` reaches 12 beyond the lettering on both sides, from 1 to
 * 5 below it.
 */
const styles = {
  row: { flexDirection: 'row', height: 44 },
  tab: { flex: 1, justifyContent: 'center', borderBottomWidth: 1 },
  title: { alignSelf: 'center' },
  line: { position: 'absolute', left: -12, right: -12, bottom: -5, width: 'auto', height: 4 },
} as const;
