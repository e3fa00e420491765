/*
 * Lists the things the couple owns for one place, behind a first cell that empties it. The tab
 * obtains the query reference and OwnedObjets reads it. Cells write a choice to
 * usePetSpaceCustomPageStore, while useCandidate tells OwnedObjets what counts as chosen. Pressing
 * a thing that isn't chosen selects it; pressing the chosen one opens a popup about it, whose
 * state stays in OwnedObjets.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type {
  CoupleObjetItemFragment$data,
  CoupleObjetItemFragment$key,
} from '#/__generated__/CoupleObjetItemFragment.graphql';
import type { CoupleObjetItemsQuery } from '#/__generated__/CoupleObjetItemsQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ObjetItemPopupBox } from '#/features/petRoom/ObjetItemPopupBox';
import {
  coupleObjetItemFragment,
  coupleObjetItemsQuery,
} from '#/operations/coupleObjet/CoupleObjet';
import { ObjetType } from '#/operations/petSpace/objetType';
import { OBJET_DEFAULT_IMAGES } from '#/ui/pictures/images';
import { PopupModal } from '#/ui/popups/PopupModal';
import { ObjetGrid } from './ObjetGrid';
import { ObjetItemBoxLayout } from './ObjetItemBoxLayout';
import { pictureOf } from './pictureOf';
import { useCandidate } from './useCandidate';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';
import { useTabView } from './useTabView';

type Props = { position: ObjetType; isFocused: boolean };

/** What the couple owns for a place, after the choice to leave it empty. */
export function CoupleObjetListTab({ position, isFocused }: Props) {
  useTabView(0, isFocused);
  const objets = useLoadedQuery<CoupleObjetItemsQuery>(coupleObjetItemsQuery, {
    input: { position },
  });
  // The grid, with the empty choice in it, appears only once the reference is there.
  return objets && <OwnedObjets position={position} queryRef={objets} />;
}

/**
 * The thing itself, without isNew, which belongs to the couple's entry around it.
 */
type Objet = CoupleObjetItemFragment$data['item'];

type OwnedProps = { position: ObjetType; queryRef: PreloadedQuery<CoupleObjetItemsQuery> };

function OwnedObjets({ position, queryRef }: OwnedProps) {
  const { coupleObjetItems } = usePreloadedQuery<CoupleObjetItemsQuery>(
    coupleObjetItemsQuery,
    queryRef,
  );
  // Null nodes are dropped here. The renderer takes null for the empty choice, so one left in
  // would show up as a second such cell.
  const nodes = (coupleObjetItems?.edges ?? []).flatMap(({ node }) => node ?? []);
  const { candidate } = useCandidate(position);
  // Stays set after closing, when only isOpen goes back to false, so the popup keeps its title and
  // picture while it is hidden.
  const [explained, setExplained] = useState<Objet>();
  const [isOpen, setIsOpen] = useState(false);
  const explain = (objet: Objet) => {
    setExplained(objet);
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  // The leading null takes index 0 and shifts the owned things by one: the third of them gets
  // index 3, ends the first row of four and therefore has no separator. A place without owned
  // things still shows the empty choice.
  return (
    <>
      <ObjetGrid
        data={[null, ...nodes]}
        renderItem={(node, index) =>
          node ? (
            <CoupleObjetItemBox
              fragmentKey={node}
              index={index}
              chosenId={candidate?.id}
              onExplain={explain}
            />
          ) : (
            <DefaultObjetItemBox position={position} index={index} isActive={!candidate} />
          )
        }
      />
      {explained && (
        <PopupModal visible={isOpen} label={explained.title} onBack={close} closesBeside>
          <ObjetItemPopupBox
            source={pictureOf(explained.image) ?? {}}
            title={explained.title}
            description={explained.description}
            shouldPlaySpriteImage={explained.position === ObjetType.SPECIAL}
            onConfirm={close}
          />
        </PopupModal>
      )}
    </>
  );
}

type DefaultProps = { position: ObjetType; index: number; isActive: boolean };

/** Leaves the place empty. */
function DefaultObjetItemBox({ position, index, isActive }: DefaultProps) {
  const { t } = useTranslation();
  const select = usePetSpaceCustomPageStore((state) => state.setSelectedPetSpaceObjet);
  // The null key is sent along with its position, so the store learns which place is to be
  // emptied.
  return (
    <ObjetItemBoxLayout
      text={t('sp1402.empty')}
      source={{ image: OBJET_DEFAULT_IMAGES[position] }}
      index={index}
      isActive={isActive}
      shouldShowSeparator
      onPress={() => select({ position, fragmentKey: null })}
      style={styles.cell}
    />
  );
}

type ObjetProps = {
  fragmentKey: CoupleObjetItemFragment$key;
  index: number;
  /**
   * Undefined when there is no candidate. It then equals no item's id, and the default cell is the
   * active one instead.
   */
  chosenId: string | undefined;
  onExplain: (objet: Objet) => void;
};

function CoupleObjetItemBox({ fragmentKey, index, chosenId, onExplain }: ObjetProps) {
  const { isNew, item } = useFragment(coupleObjetItemFragment, fragmentKey);
  const select = usePetSpaceCustomPageStore((state) => state.setSelectedPetSpaceObjet);
  // Decides both the check mark and what a press does: while 'a' is chosen, pressing 'a' explains
  // it and pressing 'b' selects 'b'.
  const isActive = chosenId === item.id;
  // The item serves as data for the cell and also as the fragment key in the store, because data
  // read by Relay carries the references to the fragments spread in it.
  return (
    <ObjetItemBoxLayout
      text={item.title}
      source={pictureOf(item.image) ?? {}}
      index={index}
      isNew={isNew}
      isActive={isActive}
      shouldShowSeparator
      shouldPlaySpriteImage={item.position === ObjetType.SPECIAL}
      onPress={() =>
        isActive ? onExplain(item) : select({ position: item.position, fragmentKey: item })
      }
      style={styles.cell}
    />
  );
}

/**
 * Wins over the fixed width in ObjetItemBoxLayout, so four cells share the row evenly.
 */
const styles = {
  cell: { width: '100%' },
} as const;
