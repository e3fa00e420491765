/*
 * Lays out a theme's items in columns and shares a single popup among them. Each cell reads its
 * own item and picks the special or the ordinary box; a press sends the data up to the list, which
 * remembers it and shows the popup.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type {
  ObjetItemConditionFragment$data,
  ObjetItemConditionFragment$key,
} from '#/__generated__/ObjetItemConditionFragment.graphql';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { objetItemConditionFragment } from '#/operations/objet/Objet';
import { LongList } from '#/ui/lists/LongList';
import { useSized } from '#/ui/theme/useSized';
import { ObjetItemBoxOrganizer } from './ObjetItemBoxOrganizer';
import { ObjetSpecialItemBoxOrganizer } from './ObjetSpecialItemBoxOrganizer';
import { ThemePopup } from './ThemePopup';
import type { ObjetTheme } from './themeModel';

/** Everything that a theme has, four to a row. */
export function ObjetListTabOrganizer({ theme }: { theme: ObjetTheme }) {
  const sized = useSized();
  // Undefined only until the first press. It isn't cleared on closing, so the popup keeps its
  // objet.
  const [opened, setOpened] = useState<ObjetItemConditionFragment$data>();
  // Kept apart from the objet: closing lowers this flag alone, so the popup stays mounted and is
  // told to hide, instead of vanishing along with its content.
  const [isOpen, setIsOpen] = useState(false);
  const open = (objet: ObjetItemConditionFragment$data) => {
    setOpened(objet);
    setIsOpen(true);
  };
  return (
    <>
      <LongList
        data={theme.items}
        numColumns={4}
        showsVerticalScrollIndicator={false}
        bounces={false}
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={{ paddingTop: 12, paddingBottom: sized(110) }}
        renderItem={({ item }) => (
          <ObjetCell item={item} eventType={theme.eventType} onOpen={open} />
        )}
      />
      {opened && (
        <ThemePopup
          objet={opened}
          eventType={theme.eventType}
          isVisible={isOpen}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

type CellProps = {
  item: ObjetItemConditionFragment$key;
  eventType: string;
  onOpen: (objet: ObjetItemConditionFragment$data) => void;
};

/**
 * A component of its own because it calls hooks for its item, which renderItem, a plain function,
 * can't do.
 */
function ObjetCell({ item, eventType, onOpen }: CellProps) {
  const sized = useSized();
  const isPremium = useGlobalStore((state) => state.isPremiumCouple);
  const objet = useFragment(objetItemConditionFragment, item);
  // Whether gold labels show depends on the theme's event type, so it is the same for all cells of
  // a list, as is the couple's premium.
  const shared = {
    isPremium,
    isGoldLabelVisible: eventType === 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD',
    // Passes up the data with the item's conditions, not the reference, so the list needs no
    // second read.
    onOpen: () => onOpen(objet),
  };
  // The data read here serves as the fragment key for either box, since Relay puts the references
  // of spread fragments into it.
  return (
    <View style={[styles.cell, { marginBottom: sized(6) }]}>
      {objet.position === 'SPECIAL' ? (
        <ObjetSpecialItemBoxOrganizer fragmentKey={objet} {...shared} />
      ) : (
        <ObjetItemBoxOrganizer objetFragmentKey={objet} {...shared} />
      )}
    </View>
  );
}

const styles = { cell: { alignItems: 'center' } } as const;
