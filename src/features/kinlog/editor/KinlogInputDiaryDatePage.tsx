import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { KinlogDayPickViewer } from '#/features/calendar/steps/KinlogDayPickViewer';
import { StepViewerType } from '#/features/calendar/steps/stepSprites';
import { EditorPage } from './EditorPage';
import { useDiarySaving } from './useDiarySaving';
import { useEditorVisit } from './useEditorVisit';
import { useKinlogInputDiaryStore } from './useKinlogInputDiaryStore';

export function KinlogInputDiaryDatePage() {
  const navigation = useNavigation();
  useEditorVisit('days', usePageParams(ScreenName.KINLOG_INPUT_DIARY_DATE_PAGE)?.fromPage);
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { form, setForm } = useKinlogInputDiaryStore();
  const [initialDate] = useState(() => form?.selectedDates[0] ?? new Date());
  const [save, isSaving] = useDiarySaving();
  return (
    <EditorPage step={StepViewerType.third} isSaving={isSaving}>
      {form && (
        <KinlogDayPickViewer
          selectedDays={form.selectedDates}
          onChangeDays={(selectedDates) => setForm(() => ({ selectedDates }))}
          selectedSeal={form.selectedSeal}
          initialDate={initialDate}
          locale={coupleLocale}
          isEditMode={form.meta.formType === 'update'}
          onPrevious={() => navigation.goBack()}
          onPressSubmit={save}
        />
      )}
    </EditorPage>
  );
}
