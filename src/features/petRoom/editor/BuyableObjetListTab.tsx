/*
 * Lists the things for one place that the couple doesn't own yet, and opens an offer when one is
 * pressed. The tab obtains two query references, one for the things and one for the themes, and
 * BuyableObjets reads both. A pressed cell passes up its fragment key and theme id; the theme is
 * looked up in the loaded list and kept with the key as the current offer. EditorOffer then reads
 * the theme's event type and hands everything to ObjetOffer.
 */
import { useState } from 'react';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import type { ObjetItemsQuery } from '#/__generated__/ObjetItemsQuery.graphql';
import type { ObjetThemeShopFragment$key } from '#/__generated__/ObjetThemeShopFragment.graphql';
import type { ObjetThemesQuery } from '#/__generated__/ObjetThemesQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ObjetOffer } from '#/features/petRoom/offer/ObjetOffer';
import { trackObjet } from '#/features/petRoom/trackObjet';
import { useCommonPicture } from '#/features/petRoom/useCommonPicture';
import {
  objetItemFragment,
  objetItemsQuery,
  objetThemeShopFragment,
  objetThemesQuery,
} from '#/operations/objet/Objet';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { ObjetGrid } from './ObjetGrid';
import { ObjetItemBoxLayout } from './ObjetItemBoxLayout';
import { useTabView } from './useTabView';

const SCREEN = 'PetSpaceCustomPage';

type Props = { position: ObjetType; isFocused: boolean };

/** What the couple can still buy for a place. */
export function BuyableObjetListTab({ position, isFocused }: Props) {
  useTabView(1, isFocused);
  const objets = useLoadedQuery<ObjetItemsQuery>(objetItemsQuery, {
    input: { hasOwned: false, position },
  });
  const themes = useLoadedQuery<ObjetThemesQuery>(objetThemesQuery, {});
  // Nothing is drawn until both references are there, as BuyableObjets reads the two
  // unconditionally.
  return objets && themes && <BuyableObjets objets={objets} themes={themes} />;
}

type BuyableProps = {
  objets: PreloadedQuery<ObjetItemsQuery>;
  themes: PreloadedQuery<ObjetThemesQuery>;
};

/**
 * Holds fragment keys, not data, so the popup's components read what they need themselves. The
 * theme is missing when the loaded list doesn't contain it.
 */
type Offer = { objet: ObjetItemFragment$key; theme?: ObjetThemeShopFragment$key };

function BuyableObjets({ objets, themes }: BuyableProps) {
  const { objetItems } = usePreloadedQuery<ObjetItemsQuery>(objetItemsQuery, objets);
  const { objetThemes } = usePreloadedQuery<ObjetThemesQuery>(objetThemesQuery, themes);
  // A null node becomes an empty array and vanishes, so the indexes given to the cells have no
  // gaps.
  const nodes = (objetItems?.edges ?? []).flatMap(({ node }) => node ?? []);
  const [offer, setOffer] = useState<Offer>();
  // Kept apart from offer: closing only sets this to false, so the popup stays mounted with its
  // content and can be hidden through isVisible.
  const [isOpen, setIsOpen] = useState(false);

  const open = (objet: ObjetItemFragment$key, themeId: string) => {
    // Edges and nodes may be null, so a theme that isn't found ends as undefined and the offer
    // opens all the same.
    const theme = objetThemes?.edges.find(({ node }) => node?.id === themeId)?.node;
    setOffer({ objet, theme: theme ?? undefined });
    setIsOpen(true);
  };
  return (
    <>
      <ObjetGrid
        data={nodes}
        renderItem={(node, index) => (
          <BuyableObjetItemBox fragmentKey={node} index={index} onOpen={open} />
        )}
      />
      {offer && <EditorOffer {...offer} isVisible={isOpen} onClose={() => setIsOpen(false)} />}
    </>
  );
}

/** Some themes are free with gold. */
function EditorOffer({
  objet,
  theme,
  ...popup
}: Offer & { isVisible: boolean; onClose: () => void }) {
  // Without a theme, useFragment gets undefined and returns null, and the offer gets no eventType.
  const sale = useFragment(objetThemeShopFragment, theme);
  return (
    <ObjetOffer
      objetFragmentKey={objet}
      eventType={sale?.eventType}
      previousScreen={SCREEN}
      closesBeside
      {...popup}
    />
  );
}

type ObjetProps = {
  fragmentKey: ObjetItemFragment$key;
  index: number;
  onOpen: (objet: ObjetItemFragment$key, themeId: string) => void;
};

function BuyableObjetItemBox({ fragmentKey, index, onOpen }: ObjetProps) {
  const objet = useFragment(objetItemFragment, fragmentKey);
  // The picture hook is called inside the JSX, so this return must not become conditional: hooks
  // have to run in the same order on every render.
  return (
    <ObjetItemBoxLayout
      text={objet.title}
      source={useCommonPicture(objet.image)}
      index={index}
      shouldShowSeparator
      onPress={() => {
        // Tracked on the press itself, so opening the same thing again counts again.
        trackObjet(EventKey.OBJET_PURCHASE_POPUP_PAGEVIEW, objet, { current_screen: SCREEN });
        onOpen(fragmentKey, objet.theme.id);
      }}
      style={styles.cell}
    />
  );
}

/**
 * Replaces the fixed width of ObjetItemBoxLayout, so a cell fills its grid column and the
 * separator sits at the column's edge.
 */
const styles = { cell: { width: '100%' } } as const;
