import { type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInputInstance, type TextStyle, View } from 'react-native';
import { useGrowth } from '#/platform/growingField';
import { IMAGES } from '#/ui/pictures/images';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

const LINE_HEIGHT = 23;
const LINES_AT_FIRST = 5;

type Props = {
  textInputRef: RefObject<TextInputInstance | null>;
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
  useGrowth(textInputRef, textValue);
  const [lineCount, setLineCount] = useState(LINES_AT_FIRST);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        setLineCount(Math.round(nativeEvent.layout.height / LINE_HEIGHT));
        onContentSizeChange();
      }}
    >
      <View style={StyleSheet.absoluteFill}>
        {Array.from({ length: lineCount }, (_, line) => (
          <Picture
            // biome-ignore lint/suspicious/noArrayIndexKey: lines are all alike
            key={line}
            source={IMAGES.WRITING_LINE}
            resizeMode="stretch"
            style={styles.line}
          />
        ))}
      </View>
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

const styles = {
  line: { width: '100%', height: LINE_HEIGHT },
  field: {
    minHeight: LINES_AT_FIRST * LINE_HEIGHT,
    textAlign: 'left',
    textAlignVertical: 'top',
    // Phones let the field grow by themselves, browsers when they are told.
    fieldSizing: 'content',
  } as TextStyle,
} as const;
