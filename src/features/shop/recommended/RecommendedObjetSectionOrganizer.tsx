/*
 * Shows a title, a description and a grid with one card for each piece that `useRecommendedObjets`
 * returns, which is either three or none. The draw is made in a layout effect of that hook, so a
 * render before the draw gets an empty list, and the store update that follows brings the cards.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CardGrid } from '#/features/shop/CardGrid';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { RecommendedObjetItemOrganizer } from './RecommendedObjetItemOrganizer';
import { useRecommendedObjets } from './useRecommendedObjets';

/** Three pieces of furniture that the couple doesn't have yet. */
export function RecommendedObjetSectionOrganizer() {
  const { t } = useTranslation();
  const { mono600 } = usePairloTheme().theme.main.colors;
  const objets = useRecommendedObjets();
  // An empty list hides the title too, so no heading stands above an empty grid. The return has to
  // stay below the hooks, which React needs in the same order on each render.
  if (objets.length === 0) return null;
  return (
    <>
      <View style={styles.title}>
        <Typography variant="body1Bold" textAlign="left" role="heading">
          {t('shop.curationListTitle')}
        </Typography>
        <Typography variant="body3Bold" textAlign="left" style={{ color: mono600 }}>
          {t('shop.curationListDesc')}
        </Typography>
      </View>
      <CardGrid>
        {objets.map((objet, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the draw never changes
          <RecommendedObjetItemOrganizer key={at} objetFragmentKey={objet} />
        ))}
      </CardGrid>
    </>
  );
}

const styles = { title: { marginTop: 12, marginBottom: 6, paddingHorizontal: 20 } } as const;
