/*
 * Lets the user choose the seal of an entry, either as one step among several or alone, to change
 * the seal of an existing entry. The choice is kept here to mark the list and to enable the
 * buttons, and each press is also reported to the parent, which has to keep its own record, as
 * onNext passes nothing on.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS } from '#/app/analytics/eventNames';
import {
  CalendarSealPackList,
  getSealPackItems,
} from '#/features/calendar/seals/CalendarSealPackList';
import { isSameSeal, type Seal } from '#/features/calendar/seals/sealThemes';
import { googleAnalytics } from '#/platform/analytics';
import { Button } from '#/ui/buttons/Button';
import { CalendarStepViewerTitleBox } from './CalendarStepViewerTitleBox';
import { StepButtons } from './StepButtons';

type Props = {
  initialSeal?: Seal | null;
  onPressSeal: (seal: Seal) => void;
  /** Without it, the seal is all that changes. */
  onPrevious?: () => void;
  onNext: () => void;
};

export function KinlogInputDiarySealForm({ initialSeal, onPressSeal, onPrevious, onNext }: Props) {
  const { t } = useTranslation();
  // The initial seal is read at mount only; a later change of the prop doesn't move the choice.
  const [chosen, setChosen] = useState(initialSeal);

  const choose = (seal: Seal) => {
    // A second press on the chosen seal takes the choice back. The parent gets the same seal both
    // times, so it has to treat a repeat as undoing.
    setChosen(isSameSeal(seal, chosen) ? undefined : seal);
    onPressSeal(seal);
  };
  const goBack = () => {
    onPrevious?.();
    googleAnalytics.logEvent(ANALYTICS.kinlog_backButton_press, { title: 'sealViewer' });
  };
  const goOn = () => {
    onNext();
    googleAnalytics.logEvent(ANALYTICS.kinlog_goNextButton_press, { title: 'sealViewer' });
  };
  // As a step, any choice lets the user go on, even the initial one. Alone, finishing also needs a
  // change: starting from theme 0, seal 3, the button stays disabled until another seal is chosen.
  return (
    <>
      <CalendarStepViewerTitleBox title={t('kinlog.scheduleSeal')} />
      <CalendarSealPackList
        data={getSealPackItems(chosen)}
        renderItem={({ item: { themeType, sealType, isSelected, isFocused } }) => (
          <CalendarSealPackList.Item
            seal={{ themeType, sealType }}
            isSelected={isSelected}
            isFocused={isFocused}
            onPress={choose}
          />
        )}
      />
      {onPrevious ? (
        <StepButtons
          left={{ title: t('common.previous'), onPress: goBack }}
          right={{ title: t('common.next'), disabled: !chosen, onPress: goOn }}
        />
      ) : (
        <Button
          title={t('common.finish')}
          size="medium"
          height={50}
          disabled={!chosen || isSameSeal(chosen, initialSeal)}
          onPress={goOn}
          style={styles.finish}
        />
      )}
    </>
  );
}

const styles = { finish: { alignSelf: 'center', marginTop: 10, marginBottom: 35 } } as const;
