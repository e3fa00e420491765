import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { DiaryPurse } from '#/features/diary/DiaryPurse';
import { DiaryUtil } from '#/features/diary/DiaryUtil';
import { describePageInTexts } from '#/features/diary/describePage';
import { type DiaryReferences, useDiary, useLoadedDiary } from '#/features/diary/useDiary';
import { DIARY_MAX_PER_SECTION } from '#/rules';
import { CardPager } from '#/ui/pager/CardPager';
import { ICONS } from '#/ui/pictures/icons';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { DiaryItemOrganizer } from './DiaryItemOrganizer';

export function DiaryDetailPage() {
  const references = useLoadedDiary();
  return references && <Pager references={references} />;
}

function Pager({ references }: { references: DiaryReferences }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { selectedChapterNumber, selectedOrderNumber } = usePageParams(
    ScreenName.DIARY_DETAIL_PAGE,
  );
  const { couple, pages } = useDiary(references);
  const slots = DiaryUtil.refineDataForDiaryDetailPage(pages);
  const [index, setIndex] = useState(
    (selectedChapterNumber - 1) * DIARY_MAX_PER_SECTION + selectedOrderNumber - 1,
  );

  const trackEntry = useEffectEvent(() => {
    const slot = slots[index];
    if (!slot) return;
    track(EventKey.PETDIARY_DETAIL_ENTER, {
      ...describePageInTexts(slot),
      petdiary_detail_type: 'page',
    });
  });
  useEffect(() => trackEntry(), []);

  return (
    <BackgroundImageView>
      <DiaryPurse
        couple={couple}
        rightThirdIcon={{
          source: ICONS.LEAVE,
          label: t('common.close'),
          onPress: () => navigation.goBack(),
        }}
      />
      <View style={styles.pager}>
        <CardPager
          items={slots}
          index={index}
          getKey={({ chapterNumber, orderNumber }) => `${chapterNumber}.${orderNumber}`}
          firstAt="left"
          onTurn={setIndex}
          renderCard={(slot) => <DiaryItemOrganizer data={slot} />}
        />
      </View>
    </BackgroundImageView>
  );
}

const styles = { pager: { flex: 1 } } as const;
