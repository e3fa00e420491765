/*
 * Lays out a page with one question, one text field and one button, and keeps the button above the
 * keyboard. The caller owns the text and decides through `isReady` when it may be confirmed. The
 * button and the keyboard's own key both go through `confirm`, which hides the keyboard before it
 * hands over.
 */
import type { ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import type { BasicHeaderProps } from '#/ui/headers/BasicHeader';
import { ALL_EDGES } from '#/ui/layout';
import { LoadingView } from '#/ui/loading/LoadingView';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';

type Props = {
  headerTitle?: BasicHeaderProps['title'];
  onLeave: () => void;
  question: string;
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  /**
   * Only sets the keyboard to capitals. The text reaches `onChangeText` as typed, so the caller
   * can still get small letters.
   */
  isCode?: boolean;
  /**
   * Marks the field for screen readers; it neither shows a text nor blocks the button. Those are
   * up to `warning` and `isReady`.
   */
  isInvalid?: boolean;
  /** Lies right under the text. */
  line: ReactNode;
  /** Stands above the button. */
  warning?: string;
  buttonTitle: string;
  isReady: boolean;
  onConfirm: () => void;
  isLoading: boolean;
  children?: ReactNode;
};

/** Asks for one line of text, with the way on right above the keyboard. */
export function InputTemplate({
  headerTitle,
  onLeave,
  question,
  value,
  onChangeText,
  placeholder,
  isCode = false,
  isInvalid = false,
  line,
  warning = '',
  buttonTitle,
  isReady,
  onConfirm,
  isLoading,
  children,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  const confirm = () => {
    // The keyboard's key gets here even while the button is disabled, so the check has to be
    // repeated. As `submitBehavior` is `submit`, the field keeps its focus, and a text that isn't
    // ready leaves the keyboard open for more typing.
    if (!isReady) return;
    Keyboard.dismiss();
    onConfirm();
  };

  return (
    <LeavablePage title={headerTitle} onLeave={onLeave} edges={ALL_EDGES}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <FittedColumn minHeight={300}>
          <Space height={40} />
          <Typography variant="title1Bold" role="heading" style={styles.question}>
            {question}
          </Typography>
          <Space height={52} />
          <PublicTextInput
            variant="title1Bold"
            value={value}
            onChangeText={onChangeText}
            onSubmitEditing={confirm}
            submitBehavior="submit"
            enterKeyHint="done"
            autoFocus
            autoCapitalize={isCode ? 'characters' : 'none'}
            spellCheck={false}
            placeholder={placeholder}
            placeholderTextColor={colors.mono500}
            aria-label={question}
            aria-invalid={isInvalid}
            style={[styles.input, { color: colors.mono900 }]}
          />
          {line}
          {children}
          <Rest />
          <Typography variant="error" aria-live="polite" style={{ color: colors.red200 }}>
            {warning}
          </Typography>
          <Space height={16} />
          <Button title={buttonTitle} disabled={!isReady || isLoading} onPress={confirm} />
          <Space height={20} />
        </FittedColumn>
      </KeyboardAvoidingView>
      <LoadingView visible={isLoading} />
    </LeavablePage>
  );
}

/**
 * The field's fixed width of 335 doesn't change with the text, so a longer entry scrolls inside
 * it.
 */
const styles = {
  page: { flex: 1 },
  question: { paddingHorizontal: 20 },
  input: { width: 335, height: 48, fontSize: 24, lineHeight: 30 },
} as const;
