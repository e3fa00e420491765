import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, Pressable, type TextInputInstance } from 'react-native';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { CalendarStepViewerTitleBox } from '#/features/calendar/steps/CalendarStepViewerTitleBox';
import { googleAnalytics } from '#/platform/analytics';
import { KINLOG_TEXT_LIMITS } from '#/rules';
import { Button } from '#/ui/buttons/Button';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** The editor has opened by then. */
const FOCUS_AFTER_MS = 500;

type Props = {
  /** Of the schedule that is being changed. */
  initialTitle?: string;
  /** Gets the title without the spaces around it. */
  onChange: (title: string) => void;
  onNext: () => void;
};

export function CalendarTitleViewer({ initialTitle, onChange, onNext }: Props) {
  const { t } = useTranslation();
  const { mono400, red200 } = usePairloTheme().theme.main.colors;
  const [text, setText] = useState(initialTitle ?? '');
  const field = useRef<TextInputInstance>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  const change = (typed: string) => {
    const next = typed.replace('\n', ' ');
    setText(next === ' ' ? '' : next);
    onChange(next.trim());
  };
  const goOn = () => {
    onNext();
    googleAnalytics.logEvent(ANALYTICS.kinlog_goNextButton_press, { title: 'titleViewer' });
  };

  const title = text.trim();
  const isTooLong = title.length > KINLOG_TEXT_LIMITS.basic;
  return (
    <Pressable tabIndex={-1} onPress={Keyboard.dismiss} style={styles.step}>
      <CalendarStepViewerTitleBox title={t('kinlog.scheduleTitle')} />
      <PublicTextInput
        ref={field}
        variant="body2Bold"
        value={text}
        onChangeText={change}
        multiline
        numberOfLines={2}
        placeholder={t('kinlog.schedulePlaceholder')}
        placeholderTextColor={mono400}
        aria-label={t('kinlog.scheduleTitle')}
        aria-invalid={isTooLong}
        style={styles.text}
      />
      <Typography aria-live="polite" variant="description" style={{ color: red200 }}>
        {isTooLong && t('kinlog.excessCharacters')}
      </Typography>
      <Button
        title={t(initialTitle === undefined ? 'common.next' : 'common.finish')}
        height={50}
        disabled={!title || title === initialTitle || isTooLong}
        onPress={goOn}
        style={styles.next}
      />
    </Pressable>
  );
}

const styles = {
  step: { flex: 1, alignItems: 'center', cursor: 'auto' },
  text: { flex: 1, width: 310, maxWidth: '90%', textAlign: 'center', textAlignVertical: 'top' },
  next: { marginTop: 10, marginBottom: 15 },
} as const;
