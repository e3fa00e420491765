import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BlurImageBox } from './BlurImageBox';

type Props = {
  name: string;
  isMine: boolean;
  textValue?: string;
  placeholder?: string;
  grayMode?: boolean;
  blurMode?: boolean;
};

export function EmotionAnswerBox({
  name,
  isMine,
  textValue,
  placeholder,
  grayMode = false,
  blurMode = false,
}: Props) {
  const { t } = useTranslation();
  const { mono500, mono600, mono800 } = usePairloTheme().theme.main.colors;
  // An answer that arrives while the card is open settles in; one that was there simply is.
  const [wasBlurredAtFirst] = useState(blurMode);

  const isPale = blurMode || (!isMine && !textValue);
  return (
    <View style={isMine ? styles.mine : styles.partners}>
      <Typography
        variant="username1"
        textAlign="left"
        style={[styles.name, isPale && { color: mono500 }, grayMode && { color: mono600 }]}
      >
        {name}
      </Typography>
      {blurMode ? (
        <Animated.View style={[styles.blur, !wasBlurredAtFirst && styles.fadeIn]}>
          <BlurImageBox />
        </Animated.View>
      ) : (
        <Typography
          variant="body1Regular"
          textAlign="left"
          style={[styles.text, { color: textValue ? mono800 : mono500 }]}
        >
          {textValue || placeholder || t('sp0501.answerWrite')}
        </Typography>
      )}
    </View>
  );
}

const styles = {
  mine: { minHeight: 80, gap: 6 },
  // As high as the hidden answer, so that nothing moves when the partner answers.
  partners: { minHeight: 132, gap: 6 },
  name: { fontSize: 14 },
  text: { letterSpacing: 0 },
  // To the card's edges, over its side insets.
  blur: { marginHorizontal: -20 },
  fadeIn: { animationName: { from: { opacity: 0 } }, animationDuration: 400 },
} as const;
