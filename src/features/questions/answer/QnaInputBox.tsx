import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInputInstance, type TextStyle, View } from 'react-native';
import { IMAGES } from '../../../ui/pictures/images';
import { PublicTextInput } from '../../../ui/text/PublicTextInput';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { Picture } from '../../../ui/views/Picture';

type Props = {
  textInputRef: Ref<TextInputInstance>;
  textValue: string;
  editable: boolean;
  autoFocus: boolean;
  onChangeText: (text: string) => void;
  onContentSizeChange: () => void;
  onFocus: () => void;
};

/** Ruled paper that grows with its text. */
export function QnaInputBox({ textInputRef, textValue, onContentSizeChange, ...props }: Props) {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;

  return (
    <View onLayout={onContentSizeChange}>
      <Picture
        source={IMAGES.WRITING_LINE}
        resizeMode="repeat"
        style={[StyleSheet.absoluteFill, styles.lines]}
      />
      <PublicTextInput
        {...props}
        ref={textInputRef}
        value={textValue}
        multiline
        scrollEnabled={false}
        spellCheck={false}
        variant="body1Regular"
        aria-label={t('sp0501.qnaPlaceholder')}
        placeholder={t('sp0501.qnaPlaceholder')}
        placeholderTextColor={mono500}
        style={styles.field}
      />
    </View>
  );
}

const LINE_HEIGHT = 23;

const styles = {
  lines: { width: 'auto', height: 'auto' },
  field: {
    minHeight: 5 * LINE_HEIGHT,
    textAlign: 'left',
    textAlignVertical: 'top',
    // Phones let the field grow by themselves, browsers when they are told.
    fieldSizing: 'content',
  } as TextStyle,
} as const;
