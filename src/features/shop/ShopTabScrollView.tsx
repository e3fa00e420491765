import { ScrollView, type ScrollViewProps } from 'react-native';

/** Holds a tab of the shop. Its end scrolls clear of the gold banner. */
export function ShopTabScrollView({ contentContainerStyle, ...props }: ScrollViewProps) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      {...props}
    />
  );
}

const styles = { content: { paddingBottom: 120 } } as const;
