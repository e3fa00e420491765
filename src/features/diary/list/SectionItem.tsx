import { useTranslation } from 'react-i18next';
import { DiarySprite } from '#/features/diary/card/DiarySprite';
import type { DiarySlotData } from '#/features/diary/DiaryUtil';
import { usePageStory } from '#/features/diary/usePageStory';
import { DIARY_MAX_LEVEL } from '#/rules';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/diary';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { slot: DiarySlotData; imageSize: number; onPress: () => void };

/** A page as a small picture with its marks. */
export function SectionItem({ slot, imageSize, onPress }: Props) {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  const { title } = usePageStory(slot);
  return (
    <Touchable
      onPress={onPress}
      aria-label={slot.hasOwned ? title : t('sp1203.mainEmpty')}
      style={[
        styles.patch,
        { width: imageSize, height: imageSize, backgroundColor: `${mono400}33` },
      ]}
    >
      {slot.hasOwned ? (
        <>
          {slot.spriteImage && (
            <DiarySprite sprite={slot.spriteImage} level={slot.level} width={imageSize} />
          )}
          {slot.isActive && <Picture source={IMAGES.CHECK} style={styles.atHome} />}
          {slot.isNew && <Picture source={IMAGES.LABEL_NEW} style={styles.new} />}
          {slot.level === DIARY_MAX_LEVEL && (
            <Picture source={IMAGES.LABEL_UNIQUE} style={styles.unique} />
          )}
        </>
      ) : (
        <Picture source={IMAGES.DIARY_LOCK} style={{ width: imageSize, height: imageSize }} />
      )}
    </Touchable>
  );
}

const styles = {
  patch: { borderRadius: 2, overflow: 'hidden' },
  atHome: { position: 'absolute', top: 4, right: 4, width: 27, height: 27 },
  new: { position: 'absolute', top: 4, left: 4, width: 36, height: 21 },
  unique: { position: 'absolute', bottom: 4, right: 4, width: 50, height: 21 },
} as const;
