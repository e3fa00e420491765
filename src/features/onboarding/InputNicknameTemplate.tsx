import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { isNicknameReady, isNicknameWrong } from '#/utils/nickname';
import { StepTemplate } from './StepTemplate';

type Props = {
  textLimit: number;
  onChangeText: (text: string, hasError: boolean) => void;
  onPressNext: () => void;
  style?: StyleProp<ViewStyle>;
};

export function InputNicknameTemplate({ textLimit, onChangeText, onPressNext, style }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const [text, setText] = useState('');
  const hasError = isNicknameWrong(text, textLimit);
  const isReady = isNicknameReady(text, textLimit);

  const handleChangeText = (next: string) => {
    setText(next);
    onChangeText(next, isNicknameWrong(next, textLimit));
  };

  return (
    <StepTemplate
      title={t('sp0201.title')}
      subTitle={t('sp0201.description')}
      isNextDisabled={!isReady}
      onPressNext={onPressNext}
      style={style}
    >
      <PublicTextInput
        variant="title1Regular"
        value={text}
        onChangeText={handleChangeText}
        onSubmitEditing={isReady ? onPressNext : undefined}
        submitBehavior="submit"
        enterKeyHint="next"
        autoFocus
        spellCheck={false}
        placeholder={t('sp0201.inputPlaceholder')}
        placeholderTextColor={colors.mono400}
        aria-label={t('sp0201.title')}
        aria-invalid={hasError}
        style={styles.input}
      />
      <Picture
        source={IMAGES.INPUT_LINE}
        tintColor={hasError ? colors.rustyRed : colors.button500}
        style={styles.line}
      />
      <Typography variant="error" aria-live="polite" style={styles.error}>
        {hasError ? t('sp0309.error', { letters: String(textLimit) }) : ''}
      </Typography>
    </StepTemplate>
  );
}

const styles = {
  input: { width: 300, height: 44, marginTop: -4 },
  line: { width: 230, height: 6 },
  error: { marginTop: 16, minHeight: 15 },
} as const;
