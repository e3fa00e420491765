/*
 * Draws a single pressable row inside a stretched frame, asking users to turn notifications on.
 * What a press does is left to the parent.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { IconListItem } from '#/ui/rows/IconListItem';
import { Picture } from '#/ui/views/Picture';

/** Urges users who have notifications off. */
export function InciteNotiBoxOrganizer({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Picture source={IMAGES.WAITING_FRAME} resizeMode="stretch" style={styles.frame} />
      <IconListItem
        icon={{ left: ICONS.ALARM_NEW }}
        iconSize={20}
        title={t('noti.inciteListItem')}
        titleVariant="body2Bold"
        onPress={onPress}
        style={styles.row}
        styles={{ title: styles.title, chevron: styles.chevron }}
      />
    </View>
  );
}

/**
 * The frame is laid absolutely behind the row and stretched to the box, so it follows the box's
 * size without taking up space. The row item's chevron is hidden through its style.
 */
const styles = {
  box: { height: 62, marginTop: 10, marginBottom: 4, marginHorizontal: 20 },
  frame: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  row: { flex: 1, paddingHorizontal: 16 },
  title: { fontSize: 13 },
  chevron: { display: 'none' },
} as const;
