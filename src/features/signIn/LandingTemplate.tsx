import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '#/ui/text/Typography';

type Props = {
  mainContent: ReactNode;
  topText?: string;
  bottomText: string;
  style?: StyleProp<ViewStyle>;
  styles?: { topText?: StyleProp<TextStyle>; bottomText?: StyleProp<TextStyle> };
};

/** A slide: a picture above, what it means below. */
export function LandingTemplate({ mainContent, topText, bottomText, style, styles }: Props) {
  return (
    <View style={[look.slide, style]}>
      <View style={look.main}>{mainContent}</View>
      <View style={look.texts}>
        {topText && (
          <Typography variant="title1Bold" style={[look.text, styles?.topText]}>
            {topText}
          </Typography>
        )}
        <Typography variant="body1Regular" style={[look.text, styles?.bottomText]}>
          {bottomText}
        </Typography>
      </View>
    </View>
  );
}

const look = {
  slide: { flex: 1 },
  main: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 0.5, paddingHorizontal: 16 },
  text: { marginVertical: 5 },
} as const;
