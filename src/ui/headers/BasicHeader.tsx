/*
 * Draws a bar with a title in the middle and an element at either side. The title has a layer of
 * its own that fills the bar, so it stays centred however wide the side elements are. A string is
 * drawn as text; anything else goes to Picture, with a label that readLettering derives from
 * LOGOTYPES.
 */
import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { HEADER_HEIGHT } from '#/ui/layout';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

export type BasicHeaderProps = {
  /** A text, or lettering drawn as a picture. */
  title?: string | ImageSourcePropType;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches a text title only; lettering keeps its fixed style.
   */
  styles?: { title?: StyleProp<TextStyle> };
};

/** Lettering reads as its key does: FITTING_ROOM is "Fitting room". */
const readLettering = (picture?: ImageSourcePropType) => {
  // Found by identity, so a picture from outside LOGOTYPES gives an empty key and with it an empty
  // label.
  const key = Object.entries(LOGOTYPES).find(([, lettering]) => lettering === picture)?.[0] ?? '';
  // A key PET_SHOP_LOGO would give "PET SHOP" here and "Pet shop" in the next step.
  const words = key.replace('_LOGO', '').replaceAll('_', ' ');
  return words.charAt(0) + words.slice(1).toLowerCase();
};

export function BasicHeader({
  title,
  leftElement,
  rightElement,
  style,
  styles: own,
}: BasicHeaderProps) {
  return (
    <View style={[styles.bar, style]}>
      <View style={[StyleSheet.absoluteFill, styles.title]} role={title ? 'heading' : undefined}>
        {typeof title === 'string' ? (
          <Typography variant="title2" style={[styles.text, own?.title]} numberOfLines={1}>
            {title}
          </Typography>
        ) : (
          <Picture
            source={title}
            label={readLettering(title)}
            resizeMode="contain"
            style={styles.lettering}
          />
        )}
      </View>
      <View style={styles.side}>{leftElement}</View>
      <View style={styles.side}>{rightElement}</View>
    </View>
  );
}

/**
 * The zIndex of the sides keeps their icons above the title layer, which covers the whole bar and
 * would otherwise compete for their presses.
 */
const styles = {
  bar: {
    alignSelf: 'stretch',
    height: HEADER_HEIGHT,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { alignItems: 'center', justifyContent: 'center' },
  // Ends before the icons at both sides.
  text: { paddingHorizontal: 50 },
  lettering: { width: '60%', height: 30 },
  side: { zIndex: 3 },
} as const;
