/*
 * Draws the bookmarked questions as a scrolling list below a line with the user's nickname, or a
 * picture with a short text when there are none. The data comes as fragment references and is read
 * here, so a change in the Relay store renders the list anew, and a question whose bookmark was
 * cancelled drops out of it.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { QnaBookmarksPaginationFragment$key } from '#/__generated__/QnaBookmarksPaginationFragment.graphql';
import { QnaListItemContext } from '#/features/questionList/QnaListItemContext';
import { couple_MeAndPartnerFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { HEADER_HEIGHT } from '#/ui/layout';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { useBookmarks } from './useBookmarks';

type Props = {
  bookmarksFragmentRef: QnaBookmarksPaginationFragment$key;
  coupleFragmentRef: Couple_MeAndPartnerFragment$key;
  onPressItem: (qnaId: string) => void;
};

/**
 * All hooks run before the early return, since their order must be the same in each render.
 * useBookmarks gives an empty array for a missing connection too, so that case also ends in
 * NoBookmarks.
 */
export function Bookmarks({ bookmarksFragmentRef, coupleFragmentRef, onPressItem }: Props) {
  const { t } = useTranslation();
  const { me } = useFragment(couple_MeAndPartnerFragment, coupleFragmentRef);
  const bookmarks = useBookmarks(bookmarksFragmentRef);
  // The page leaves the bottom edge out of its own insets, so the list adds it to its padding: an
  // inset of 34 gives 54. The last item can then be scrolled clear of the system bar while the
  // list itself reaches the edge.
  const { bottom } = useSafeAreaInsets();

  if (!bookmarks.length) return <NoBookmarks />;
  return (
    <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}>
      <Typography variant="body2Bold" style={styles.hint}>
        {t('bookmark.listTopDescription', { nickname: getNickname(me) })}
      </Typography>
      {bookmarks.map((question) => (
        <QnaListItemContext key={question.id} fragmentKey={question} onPress={onPressItem} />
      ))}
    </ScrollView>
  );
}

/**
 * Padding at the bottom lifts centred content by half its size: with a header of 50 and insets of
 * 40 and 30 it is 120, and the content moves up by 60.
 */
function NoBookmarks() {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  const { top, bottom } = useSafeAreaInsets();
  return (
    // In the middle of the whole screen, not of what the header leaves.
    <View style={[styles.empty, { paddingBottom: HEADER_HEIGHT + top + bottom }]}>
      <Picture source={IMAGES.EMPTY_BOOKMARK} style={styles.picture} />
      <Typography variant="body2Bold" style={{ color: mono400 }}>
        {t('bookmark.emptyPage')}
      </Typography>
    </View>
  );
}

/**
 * The const assertion keeps values such as 'center' as literal types, which the style properties
 * demand.
 */
const styles = {
  list: { paddingTop: 14 },
  hint: { marginBottom: 4, marginHorizontal: 20 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  picture: { width: 120, height: 120 },
} as const;
