import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ViewInstance } from 'react-native';
import type { CoupleDiarySetActiveMutation } from '#/__generated__/CoupleDiarySetActiveMutation.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { useCaptureAndShare } from '#/app/hooks/useCaptureAndShare';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { toHome } from '#/app/routes/stackActions';
import { DiaryLeaf } from '#/features/diary/card/DiaryLeaf';
import { usePageStory } from '#/features/diary/usePageStory';
import type { TextKey } from '#/locales/i18n';
import { coupleDiarySetActiveMutation } from '#/operations/coupleDiary/CoupleDiary';
import { coupleSetActiveDiaryUpdater } from '#/operations/coupleDiary/coupleSetActiveDiaryUpdater';
import { Button } from '#/ui/buttons/Button';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { useFirstPress } from '#/ui/hooks/useFirstPress';
import { ALL_EDGES } from '#/ui/layout';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Typography } from '#/ui/text/Typography';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { ChapterCompletePopup } from './ChapterCompletePopup';

/** So long the text takes to stand there whole, before its picture is taken. */
const SETTLE_MS = 200;

const NEWS: TextKey[] = [
  'sp1203.mainEmpty',
  'sp1203.mainNormal',
  'sp1203.mainLvUp2',
  'sp1203.mainUniq',
];

/** The page that has come out of a draw. */
export function DiaryDeliveryPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { diaryId, level, openedNewChapterNumber, ...place } = usePageParams(
    ScreenName.DIARY_DELIVERY_PAGE,
  );
  const story = usePageStory(place);
  const [stopTyping, setStopTyping] = useState(false);
  const leaf = useRef<ViewInstance>(null);
  const [isSharing, { captureAndShare }] = useCaptureAndShare(leaf, { title: story.title }, 'jpg');
  const firstPress = useFirstPress(2 * SETTLE_MS);
  const [show, isShowing] = useMutation<CoupleDiarySetActiveMutation>(coupleDiarySetActiveMutation);

  const handleShare = () =>
    firstPress(() => {
      setStopTyping(true);
      setTimeout(captureAndShare, SETTLE_MS);
    });
  const handleActivateDiary = () => {
    if (isSharing) return;
    show({
      variables: { id: diaryId },
      updater: coupleSetActiveDiaryUpdater,
      onCompleted() {
        if (navigation.isFocused()) navigation.dispatch(toHome);
      },
      onError: explainFailure(),
    });
  };

  const share = { title: t('sp1203.buttonLeft'), onPress: handleShare, disabled: isSharing };
  const news = NEWS[Math.min(level, 3)];
  return (
    <>
      <LeavablePage title={t('sp1203.title')} onLeave={() => navigation.goBack()} edges={ALL_EDGES}>
        <DiaryLeaf
          ref={leaf}
          level={level}
          story={story}
          stopTyping={stopTyping}
          buttons={
            level === 1 ? (
              <ButtonPair
                left={share}
                right={{
                  title: t('sp1203.buttonRightSet'),
                  onPress: handleActivateDiary,
                  disabled: isShowing,
                }}
              />
            ) : (
              <Button size="medium" variant="outlined" {...share} />
            )
          }
        >
          <Typography variant="body2Regular">{news && t(news)}</Typography>
        </DiaryLeaf>
      </LeavablePage>
      <LoadingView visible={isShowing} />
      <ChapterCompletePopup openedChapter={openedNewChapterNumber} />
    </>
  );
}
