import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { StepViewerType } from '#/features/calendar/steps/stepSprites';
import { googleAnalytics } from '#/platform/analytics';
import { EditorPage } from './EditorPage';
import { KinlogInputDiaryTitleForm } from './KinlogInputDiaryTitleForm';
import { useEditorVisit } from './useEditorVisit';
import { useStartedForm } from './useStartedForm';

export function KinlogInputDiaryTextPage() {
  const navigation = useNavigation();
  const fromPage = usePageParams(ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE)?.fromPage;
  useEditorVisit('text', fromPage);
  const [form, setForm] = useStartedForm();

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
