import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { type Emotion, emotionCaptionKey } from '#/operations/qna/questionModel';
import { EmotionStateBox } from './EmotionStateBox';

type Props = {
  emotionType?: Emotion;
  emotionSize: number;
  backgroundSize: number;
  /** Without it, the emotion is settled. */
  onPress?: () => void;
};

export function QnaEmotionChoiceBox({ emotionType, emotionSize, backgroundSize, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      role={onPress ? 'button' : 'img'}
      aria-label={t(emotionType ? emotionCaptionKey(emotionType) : 'sp0401.emotionTitle')}
      disabled={!onPress}
      onPress={onPress}
      style={styles.box}
    >
      <EmotionStateBox emotion={emotionType} size={emotionSize} backgroundSize={backgroundSize} />
    </Pressable>
  );
}

const styles = { box: { alignSelf: 'center' } } as const;
