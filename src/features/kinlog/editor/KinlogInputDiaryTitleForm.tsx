import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { CalendarStepViewerTitleBox } from '#/features/calendar/steps/CalendarStepViewerTitleBox';
import { KINLOG_TEXT_LIMITS } from '#/rules';
import { Button } from '#/ui/buttons/Button';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { CheckBox } from '#/ui/views/CheckBox';

type Props = {
  title: string;
  isWithUs: boolean;
  onTitleChange: (title: string) => void;
  onIsWithUsChange: (isWithUs: boolean) => void;
  onPressNext: () => void;
};

export function KinlogInputDiaryTitleForm({
  title,
  isWithUs,
  onTitleChange,
  onIsWithUsChange,
  onPressNext,
}: Props) {
  const { t } = useTranslation();
  const { mono400, mono500, red400 } = usePairloTheme().theme.main.colors;
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const limit = KINLOG_TEXT_LIMITS[isPremiumCouple ? 'gold' : 'basic'];
  // A text from golden times is only too long once somebody changes it.
  const [isTooLong, setIsTooLong] = useState(false);

  const change = (text: string) => {
    onTitleChange(text);
    setIsTooLong(text.trim().length > limit);
  };
  return (
    <View style={styles.form}>
      <CalendarStepViewerTitleBox title={t('kinlog.scheduleTitle')} />
      <PublicTextInput
        variant="body1Regular"
        value={title}
        onChangeText={change}
        multiline
        autoFocus
        placeholder={t('kinlog.schedulePlaceholder')}
        placeholderTextColor={mono400}
        aria-label={t('kinlog.scheduleTitle')}
        aria-invalid={isTooLong}
        style={styles.text}
      />
      <Typography
        variant="body2Regular"
        textAlign="right"
        style={[styles.count, { color: mono500 }]}
      >
        <Typography style={isTooLong && { color: red400 }}>{title.length}</Typography>
        {` / ${limit}`}
      </Typography>
      <View style={styles.together}>
        <CheckBox
          value={isWithUs}
          onValueChange={onIsWithUsChange}
          aria-label={t('kinlog.isWithUsDescription')}
        />
        <Typography
          variant="body3Bold"
          onPress={() => onIsWithUsChange(!isWithUs)}
          style={{ color: mono500 }}
        >
          {t('kinlog.isWithUsDescription')}
        </Typography>
      </View>
      <Button
        title={t('common.next')}
        height={50}
        disabled={!title.trim() || isTooLong}
        onPress={onPressNext}
        style={styles.next}
      />
    </View>
  );
}

const styles = {
  form: { flex: 1, alignItems: 'center' },
  text: {
    flex: 1,
    width: 310,
    maxWidth: '90%',
    marginBottom: 20,
    textAlign: 'center',
    textAlignVertical: 'top',
  },
  count: { alignSelf: 'flex-end', marginRight: 25 },
  together: { flexDirection: 'row', alignItems: 'center', minHeight: 30, marginTop: 4 },
  next: { marginTop: 10, marginBottom: 15 },
} as const;
