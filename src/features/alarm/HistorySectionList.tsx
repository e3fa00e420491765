import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { HistoryFragment$key } from '#/__generated__/HistoryFragment.graphql';
import { LongList } from '#/ui/lists/LongList';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { HistoryListItemOrganizer } from './HistoryListItemOrganizer';
import { type Gift, OperationEventItemContext } from './OperationEventItemContext';

type Entry = HistoryFragment$key & { readonly id: string };
type Row =
  | { kind: 'title'; id: string; title: string }
  | { kind: 'gift'; id: string; gift: Gift }
  | { kind: 'entry'; id: string; entry: Entry };

type Props = {
  entries: Entry[];
  gifts: Gift[];
  hasTitles: boolean;
  isLoadingOlder: boolean;
  hasRoomForBanner: boolean;
  onPressGiftItem: (id: string) => void;
  onReachEnd: () => void;
  onPull: () => Promise<unknown>;
};

/** First the gifts that wait, then what has happened. */
export function HistorySectionList({
  entries,
  gifts,
  hasTitles,
  isLoadingOlder,
  hasRoomForBanner,
  onPressGiftItem,
  onReachEnd,
  onPull,
}: Props) {
  const { t } = useTranslation();
  const titled = (rows: Row[], title: string): Row[] =>
    hasTitles && rows.length ? [{ kind: 'title', id: title, title }, ...rows] : rows;
  const rows = [
    ...titled(
      gifts.map((gift) => ({ kind: 'gift', id: gift.id, gift })),
      t('broadItem.sectionTitle'),
    ),
    ...titled(
      entries.map((entry) => ({ kind: 'entry', id: entry.id, entry })),
      t('history.sectionTitle'),
    ),
  ];

  return (
    <>
      {!rows.length && <HistoryListEmptyComponent />}
      <LongList
        data={rows}
        keyExtractor={({ id }) => id}
        getItemType={({ kind }) => kind}
        renderItem={({ item }) => {
          if (item.kind === 'title') return <SectionTitle title={item.title} />;
          if (item.kind === 'entry') return <HistoryListItemOrganizer fragmentKey={item.entry} />;
          return (
            <OperationEventItemContext
              data={item.gift}
              onPress={() => onPressGiftItem(item.gift.id)}
            />
          );
        }}
        ListFooterComponent={entries.length ? HistoryListFooterComponent : undefined}
        refreshing={isLoadingOlder}
        onEndReached={onReachEnd}
        onPull={onPull}
        contentContainerStyle={hasRoomForBanner ? styles.roomForBanner : undefined}
      />
    </>
  );
}

function SectionTitle({ title }: { title: string }) {
  return (
    <Typography variant="body1Bold" textAlign="left" role="heading" style={styles.title}>
      {title}
    </Typography>
  );
}

/** Behind the list, which can be pulled all the same. */
function HistoryListEmptyComponent() {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  return (
    <View style={styles.empty}>
      <Picture source={IMAGES.NO_HISTORY} style={styles.picture} />
      <Typography variant="body2Bold" style={{ color: mono400 }}>
        {t('empty.noAlarm')}
      </Typography>
    </View>
  );
}

function HistoryListFooterComponent() {
  const { t } = useTranslation();
  const { mono600 } = usePairloTheme().theme.main.colors;
  return (
    <Typography variant="description" style={[styles.footer, { color: mono600 }]}>
      {t('couple.emptyHistory')}
    </Typography>
  );
}

const styles = {
  roomForBanner: { paddingBottom: 90 },
  title: { marginLeft: 24, marginTop: 16, marginBottom: 4 },
  empty: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  picture: { width: 120, height: 120 },
  footer: { marginVertical: 14 },
} as const;
