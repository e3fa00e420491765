import type { ReactNode, Ref } from 'react';
import { ScrollView, View, type ViewInstance } from 'react-native';
import type { usePageStory } from '#/features/diary/usePageStory';
import { DiaryCard } from './DiaryCard';
import { DiaryLevelInfoBox } from './DiaryLevelInfoBox';

type Props = {
  /** What is shared of it. */
  ref?: Ref<ViewInstance>;
  /** 0 for a page that the couple has yet to find. */
  level: number;
  story?: ReturnType<typeof usePageStory>;
  isWatchMode?: boolean;
  stopTyping?: boolean;
  buttons?: ReactNode;
  /** Below the stars. */
  children?: ReactNode;
};

/** A page of the diary that fills the screen below the header. */
export const DiaryLeaf = ({
  ref,
  level,
  story,
  isWatchMode,
  stopTyping,
  buttons,
  children,
}: Props) => (
  <>
    <ScrollView
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
      contentContainerStyle={styles.leaf}
    >
      <View ref={ref} collapsable={false}>
        <DiaryCard itemCount={level} {...story} isWatchMode={isWatchMode} stopTyping={stopTyping} />
      </View>
      <DiaryLevelInfoBox starCount={level} isWatchMode={isWatchMode} />
      {children}
    </ScrollView>
    <View style={styles.buttons}>{buttons}</View>
  </>
);

const styles = {
  leaf: { alignItems: 'center', paddingTop: 12 },
  buttons: { height: 50, marginTop: 10, marginBottom: 38, alignItems: 'center' },
} as const;
