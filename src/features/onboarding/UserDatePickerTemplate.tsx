import { format } from 'date-fns/format';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useToday } from '#/app/hooks/useToday';
import { defaultLanguage } from '#/locales/i18n';
import { Typography } from '#/ui/text/Typography';
import { DateWheels } from '#/ui/wheels/DateWheels';
import { StepTemplate } from './StepTemplate';

type Props = {
  title: string;
  subTitle: string;
  initDate?: Date;
  onChangeDate?: (date: Date) => void;
  onPressNext: () => void;
  style?: StyleProp<ViewStyle>;
};

const pattern = defaultLanguage === 'ko' ? 'yyyy년 MM월 d일' : 'yyyy/MM/dd';

export function UserDatePickerTemplate({ initDate, onChangeDate, ...step }: Props) {
  const today = useToday();
  const [date, setDate] = useState(initDate ?? today);

  const handleChangeDate = (next: Date) => {
    setDate(next);
    onChangeDate?.(next);
  };

  return (
    <StepTemplate
      {...step}
      wheels={
        <DateWheels
          date={date}
          latest={today}
          languageCode={defaultLanguage}
          onChange={handleChangeDate}
        />
      }
    >
      <Typography variant="heading2" aria-live="polite" style={styles.date}>
        {format(date, pattern)}
      </Typography>
    </StepTemplate>
  );
}

const styles = { date: { lineHeight: 40 } } as const;
