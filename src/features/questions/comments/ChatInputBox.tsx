import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextInputInstance, type TextStyle, View } from 'react-native';
import { useGrowth } from '#/platform/growingField';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { hasVisibleLetter } from '#/utils/hasVisibleLetter';

type Props = {
  text: string;
  onChangeText: (text: string) => void;
  isConfirmDisabled: boolean;
  onPressCheck: (text: string) => void;
};

export function ChatInputBox({ text, onChangeText, isConfirmDisabled, onPressCheck }: Props) {
  const { t } = useTranslation();
  const { mono100, mono200, mono500, mono700 } = usePairloTheme().theme.main.colors;
  const field = useRef<TextInputInstance>(null);
  useGrowth(field, text);
  const isDisabled = !hasVisibleLetter(text) || isConfirmDisabled;

  return (
    <View style={[styles.row, { backgroundColor: mono100, borderTopColor: mono200 }]}>
      <PublicTextInput
        ref={field}
        multiline
        variant="body2Regular"
        value={text}
        onChangeText={onChangeText}
        aria-label={t('sp0505.commentPlaceholder')}
        placeholder={t('sp0505.commentPlaceholder')}
        placeholderTextColor={mono500}
        style={styles.field}
      />
      <IconButton
        source={ICONS.CHECK}
        tintColor={isDisabled ? mono500 : mono700}
        disabled={isDisabled}
        aria-label={t('common.save')}
        onPress={() => onPressCheck(text)}
      />
    </View>
  );
}

const styles = {
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 51,
    maxHeight: 100,
    paddingRight: 12,
    gap: 8,
    borderTopWidth: 1,
  },
  field: {
    flex: 1,
    maxHeight: 100,
    paddingVertical: 14,
    // A press beside the text counts, too.
    paddingLeft: 20,
    textAlign: 'left',
    // Phones let the field grow by themselves, browsers when they are told.
    fieldSizing: 'content',
  } as TextStyle,
} as const;
