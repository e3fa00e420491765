import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { DiaryChapterData, DiarySlotData } from '#/features/diary/DiaryUtil';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { SectionHeader } from './SectionHeader';
import { SectionItem } from './SectionItem';

type Props = {
  data: DiaryChapterData;
  /** Beyond the last chapter that is written. */
  isFinished: boolean;
  onPressDiaryItem: (slot: DiarySlotData) => void;
};

/** A chapter's name and its six pages, found or not. */
export function DiaryChapterSection({ data, isFinished, onPressDiaryItem }: Props) {
  const { t } = useTranslation();
  const imageSize = useDimensions().width / 3 - 8;
  return (
    <>
      <SectionHeader
        title={isFinished ? t('sp1201.spoilerTitle') : data.title}
        desc={isFinished ? t('sp1201.spoilerDesc') : data.description}
        isHidden={data.isHidden}
      />
      {!data.isHidden && (
        <View style={styles.pages}>
          {data.diaries.map((slot) => (
            <SectionItem
              key={`${slot.chapterNumber}.${slot.orderNumber}`}
              slot={slot}
              imageSize={imageSize}
              onPress={() => onPressDiaryItem(slot)}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = {
  pages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
} as const;
