/*
 * Turns an array of plain entries into a scrolling page of headings, icon rows and text rows. For
 * each entry `SettingList` works out from the entries around it whether it stands below a heading
 * and whether it closes its group, then lays thread and divider pictures over the row that `Row`
 * picks by `type`. Nothing is stored, so a changed array is enough to change the page.
 */
import { type ImageSourcePropType, ScrollView, type ScrollViewProps, View } from 'react-native';
import type { LanguageCode } from '#/locales/i18n';
import { IMAGES } from '#/ui/pictures/couple';
import { Picture } from '#/ui/views/Picture';
import { IconListItem } from './IconListItem';
import { ListCell } from './ListCell';
import { SettingListItem } from './SettingListItem';

type Press = { disabled?: boolean; onPress?: () => void };

/**
 * `type` tells the three kinds apart. A plain text row is the one that leaves it out, which is
 * what `!entry.type` tests when the divider is drawn.
 */
export type SettingListEntry =
  | { type: 'section'; title: string }
  | (Press & {
      type: 'icon';
      title: string;
      description?: string;
      icon: { left: ImageSourcePropType; right?: ImageSourcePropType };
      iconSize?: number;
      iconTintColor?: string;
    })
  | (Press & { type?: undefined; title: string; description?: string });

type Props = Omit<ScrollViewProps, 'children'> & {
  items: readonly SettingListEntry[];
  coupleLocale?: LanguageCode;
};

/** A page's rows, described as data. A thread ties those that stand below one heading. */
export function SettingList({ items, coupleLocale, ...props }: Props) {
  return (
    <ScrollView {...props}>
      {items.map((entry, index) => {
        // A group ends before the next heading or at the end of the array. In section, icon,
        // plain, section the entry at 2 is last, the one at 1 isn't.
        const isLast = !items[index + 1] || items[index + 1]?.type === 'section';
        // Rows ahead of the first heading belong to no group and get no thread.
        const isGrouped = items.slice(0, index).some(({ type }) => type === 'section');
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is what stands at its place.
          <View key={index}>
            <Row entry={entry} coupleLocale={coupleLocale} />
            {entry.type === 'section' && (
              <Picture source={IMAGES.GROUP_START} style={styles.groupStart} />
            )}
            {entry.type !== 'section' && isGrouped && (
              <Picture
                source={isLast ? IMAGES.GROUP_END : IMAGES.GROUP_THREAD}
                style={styles.thread}
              />
            )}
            {!entry.type && !isLast && (
              <View style={styles.lineBox}>
                <Picture source={IMAGES.DIVIDER} resizeMode="stretch" style={styles.line} />
              </View>
            )}
          </View>
        );
      })}
    </ScrollView>
  );
}

function Row({ entry, coupleLocale }: { entry: SettingListEntry; coupleLocale?: LanguageCode }) {
  switch (entry.type) {
    case 'section':
      return <ListCell title={entry.title} locale={coupleLocale} />;
    case 'icon':
      // Here the description becomes the label at the right, not the text below the title, and the
      // picture measures 24 by default instead of the 30 of `IconListItem`.
      return (
        <IconListItem
          title={entry.title}
          rightLabel={entry.description}
          icon={entry.icon}
          iconSize={entry.iconSize ?? 24}
          tintColor={entry.iconTintColor}
          disabled={entry.disabled}
          onPress={entry.onPress}
          style={styles.iconRow}
        />
      );
    default:
      // The entry's fields are spread as props, so their names must stay those of
      // `SettingListItem`.
      return <SettingListItem {...entry} coupleLocale={coupleLocale} />;
  }
}

/**
 * The thread's sizes repeat those of the rows beneath: 50 is the height of a text row and the
 * least height of an icon row, 40 that of a heading, and 24 the left padding that all of them keep
 * free. Change them together.
 */
const styles = {
  iconRow: { paddingLeft: 24, paddingRight: 9 },
  groupStart: { position: 'absolute', left: 0, bottom: 0, width: 24, height: 40 },
  thread: { position: 'absolute', left: 0, top: 0, width: 24, height: 50 },
  lineBox: { position: 'absolute', left: 24, right: 20, bottom: -1 },
  line: { width: '100%', height: 3 },
} as const;
