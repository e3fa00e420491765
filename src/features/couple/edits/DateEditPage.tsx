/*
 * Wraps the date picker into a page with a confirm button. The parent gives the starting day and
 * saves the result, while the page holds only what the user has picked. Days cross its border as
 * plain strings and are dates within.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useToday } from '#/app/hooks/useToday';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { Button } from '#/ui/buttons/Button';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { DatePickerTemplate } from './DatePickerTemplate';

type Props = {
  title: string;
  /** yyyyMMdd; without one the page starts on today. Shows until the user turns the wheels. */
  day?: string;
  onConfirm: (day: string) => void;
  isSaving: boolean;
};

/** Changes one of the couple's own days. */
export function DateEditPage({ title, day = '', onConfirm, isSaving }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const today = useToday();
  const [chosen, setChosen] = useState<Date>();
  // The picked date wins, then the given day, then today. The day isn't copied into state, so a
  // change from outside still shows until the wheels are turned. With `20240214` and untouched
  // wheels, the page shows 14 February 2024, and confirming sends that same day.
  const date = chosen ?? dateTimeUtils.convertToDateFromPlainDateString(day) ?? today;

  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      <Space height={80} />
      <DatePickerTemplate
        title={title}
        date={date}
        onChangeDate={setChosen}
        locale={coupleLocale}
        style={styles.picker}
      />
      <Space height={86} />
      <View style={styles.button}>
        <Button
          title={t('common.confirm')}
          disabled={isSaving}
          onPress={() => onConfirm(dateTimeUtils.formatDateToPlainDateString(date))}
        />
      </View>
      <Space height={72} />
      <LoadingView visible={isSaving} />
    </LeavablePage>
  );
}

const styles = { picker: { flexGrow: 1 }, button: { alignItems: 'center' } } as const;
