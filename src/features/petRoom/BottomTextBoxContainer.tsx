import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { useRoom } from './roomContext';

type Props = {
  /** Marks the floor's sheet, which says that something waits there. */
  isBackgroundVisible?: boolean;
  /** Shown with the mark. */
  renderFingerIndicator?: ReactElement;
  style?: StyleProp<ViewStyle>;
  children: ReactElement<{ height?: number }>;
};

/** The strip of the room in which something is said. Tells its child how high it is. */
export function BottomTextBoxContainer({
  isBackgroundVisible = false,
  renderFingerIndicator,
  style,
  children,
}: Props) {
  const { aspectRatio } = useRoom();
  const { colors } = usePairloTheme().theme.main;
  const height = 105 * aspectRatio;
  return (
    <View style={[styles.strip, { height, bottom: 10 * aspectRatio }, style]}>
      {isBackgroundVisible && (
        <>
          {renderFingerIndicator}
          <Picture
            source={IMAGES.BACKGROUND_TEXT_BOX}
            tintColor={colors.main700}
            style={[styles.mark, { width: 375 * aspectRatio, height: 117 * aspectRatio }]}
          />
        </>
      )}
      {cloneElement(children, { height })}
    </View>
  );
}

const styles = {
  strip: { position: 'absolute', width: '100%', alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', opacity: 0.2 },
} as const;
