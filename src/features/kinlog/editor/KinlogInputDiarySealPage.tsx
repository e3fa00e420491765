import { useNavigation } from '@react-navigation/native';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { KinlogInputDiarySealForm } from '#/features/calendar/steps/KinlogInputDiarySealForm';
import { StepViewerType } from '#/features/calendar/steps/stepSprites';
import { EditorPage } from './EditorPage';
import { useEditorVisit } from './useEditorVisit';
import { useKinlogInputDiaryStore } from './useKinlogInputDiaryStore';

export function KinlogInputDiarySealPage() {
  const navigation = useNavigation();
  const fromPage = usePageParams(ScreenName.KINLOG_INPUT_DIARY_SEAL_PAGE)?.fromPage;
  useEditorVisit('emotion', fromPage);
  const { form, setForm } = useKinlogInputDiaryStore();
  return (
    <EditorPage step={StepViewerType.second}>
      <KinlogInputDiarySealForm
        initialSeal={form?.selectedSeal}
        onPressSeal={({ themeType, sealType }) =>
          setForm(() => ({ selectedSeal: { themeType, sealType } }))
        }
        onPrevious={() => navigation.goBack()}
        onNext={() => navigation.navigate(ScreenName.KINLOG_INPUT_DIARY_DATE_PAGE, { fromPage })}
      />
    </EditorPage>
  );
}
