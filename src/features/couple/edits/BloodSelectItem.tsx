/*
 * Draws one choice of a radio group as a round picture with the blood type written on it. It keeps
 * no state: the parent says whether it is selected.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/couple';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = { title: string; isSelected: boolean; onPress: () => void };

/** An egg that naps until its blood type is chosen. */
export function BloodSelectItem({ title, isSelected, onPress }: Props) {
  return (
    <Touchable
      onPress={onPress}
      activeOpacity={1}
      role="radio"
      aria-checked={isSelected}
      aria-label={title}
      style={styles.egg}
    >
      <Picture
        source={isSelected ? IMAGES.EGG_SELECTED : IMAGES.EGG_UNSELECTED}
        style={[StyleSheet.absoluteFill, styles.egg]}
      />
      <Typography
        variant="number3"
        style={[styles.title, { color: isSelected ? '#98896a' : '#a0a0a0' }]}
      >
        {title}
      </Typography>
    </Touchable>
  );
}

/**
 * The picture lies absolutely behind the title and takes no room, so the title is centred as if
 * alone. Its top margin of 8 is centred along with it and moves the text down by 4.
 */
const styles = {
  egg: { width: 130, height: 130, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 8 },
} as const;
