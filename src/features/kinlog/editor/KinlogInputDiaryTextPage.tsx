import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { StepViewerType } from '#/features/calendar/steps/stepSprites';
import { googleAnalytics } from '#/platform/analytics';
import { startForm } from './diaryForm';
import { EditorPage } from './EditorPage';
import { KinlogInputDiaryTitleForm } from './KinlogInputDiaryTitleForm';
import { useEditorVisit } from './useEditorVisit';
import { useKinlogInputDiaryStore } from './useKinlogInputDiaryStore';

export function KinlogInputDiaryTextPage() {
  const navigation = useNavigation();
  const params = usePageParams(ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE);
  const fromPage = params?.fromPage;
  useEditorVisit('text', fromPage);

  const { form, setForm } = useKinlogInputDiaryStore();
  // Before anything shows: the store may still hold the last entry.
  useLayoutEffect(() => setForm(() => startForm(params)), [params, setForm]);

  const goOn = () => {
    Keyboard.dismiss();
    navigation.navigate(ScreenName.KINLOG_INPUT_DIARY_SEAL_PAGE, { fromPage });
    googleAnalytics.logEvent(ANALYTICS.kinlog_goNextButton_press, { title: 'titleViewer' });
  };
  return (
    <EditorPage step={StepViewerType.first}>
      {form && (
        <KinlogInputDiaryTitleForm
          title={form.title}
          isWithUs={form.isWithUs}
          onTitleChange={(title) => setForm(() => ({ title }))}
          onIsWithUsChange={(isWithUs) => setForm(() => ({ isWithUs }))}
          onPressNext={goOn}
        />
      )}
    </EditorPage>
  );
}
