import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import type { Seal } from '#/features/calendar/seals/sealThemes';
import { KinlogDayPickViewer } from '#/features/calendar/steps/KinlogDayPickViewer';
import { KinlogInputDiarySealForm } from '#/features/calendar/steps/KinlogInputDiarySealForm';
import { KinlogInputStepContainer } from '#/features/calendar/steps/KinlogInputStepContainer';
import { StepViewerType } from '#/features/calendar/steps/stepSprites';
import { StepPager } from '#/ui/pager/StepPager';
import type { Opening } from './AddScheduleOrganizer';
import { CalendarAddScheduleLoadingSprite } from './CalendarAddScheduleLoadingSprite';
import { CalendarTitleViewer } from './CalendarTitleViewer';
import { type Saving, useScheduleSaving } from './useScheduleSaving';

type Props = Opening & {
  /** Something differs from the schedule that is being changed. */
  onEdit: () => void;
} & Saving;

const { first, second, third } = StepViewerType;

export function StepViewerOrganizer({ editing, day, month, onCreated, onEdit, ...saving }: Props) {
  const locale = useGlobalStore((state) => state.coupleLocale);
  const [step, setStep] = useState<StepViewerType>(editing?.step === 'seal' ? second : first);
  const [title, setTitle] = useState(editing?.schedule.title ?? '');
  const [seal, setSeal] = useState<Seal | undefined>(editing?.schedule.seal ?? undefined);
  const [days, setDays] = useState<readonly Date[]>(() => (day ? [startOfDay(day)] : []));
  const { create, update } = useScheduleSaving({ ...saving, onCreated });

  const change = (next: string) => {
    setTitle(next);
    if (next !== editing?.schedule.title) onEdit();
  };
  const choose = (next: Seal) => {
    setSeal(next);
    onEdit();
  };
  const finish = () => {
    if (!editing) create({ title, seal, days });
    else if (editing.step === 'title') update(editing.schedule, { title });
    else update(editing.schedule, { seal });
  };

  const titleStep = (
    <CalendarTitleViewer
      initialTitle={editing?.schedule.title}
      onChange={change}
      onNext={editing ? finish : () => setStep(second)}
    />
  );
  const sealStep = (
    <KinlogInputDiarySealForm
      initialSeal={editing?.schedule.seal}
      onPressSeal={choose}
      onPrevious={editing ? undefined : () => setStep(first)}
      onNext={editing ? finish : () => setStep(third)}
    />
  );
  return (
    <>
      <KinlogInputStepContainer step={step}>
        {editing ? (
          { title: titleStep, seal: sealStep }[editing.step]
        ) : (
          <StepPager
            step={step}
            canSwipe={false}
            onChangeStep={(next) => setStep(next as StepViewerType)}
          >
            {[
              titleStep,
              sealStep,
              <KinlogDayPickViewer
                key="days"
                selectedDays={days}
                onChangeDays={setDays}
                selectedSeal={seal}
                initialDate={day ?? month}
                locale={locale}
                onPrevious={() => setStep(second)}
                onPressSubmit={finish}
              />,
            ]}
          </StepPager>
        )}
      </KinlogInputStepContainer>
      {saving.isSaving && <CalendarAddScheduleLoadingSprite />}
    </>
  );
}
