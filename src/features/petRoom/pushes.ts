/*
 * Applies one and the same store change for two kinds of purchase push: it flags a new item and
 * invalidates the records that the purchase touches, so that queries reading them count as stale.
 */
import type { RecordSourceProxy } from 'relay-runtime';
import type { Pushes } from '#/app/notifications/pushRow';

type Data = { position: string; themeId: string };

/** What shows the room's furniture is loaded again as soon as a page needs it. */
const bought = {
  isHistory: true,
  change: (store: RecordSourceProxy, { position, themeId }: Data) => {
    const root = store.getRoot();
    root.getLinkedRecord('userStatus')?.setValue(true, 'isNewObjetItem');
    // Only the entry for the position bought goes stale; a push for CARPET leaves LEFT_WALL alone.
    for (const active of root.getLinkedRecords('activeObjetItemsByPosition') ?? [])
      if (active?.getValue('position') === position) active.invalidateRecord();
    root.getLinkedRecord('coupleObjetItems', { input: { position } })?.invalidateRecord();
    // Found only under exactly these arguments; if no such list was loaded, nothing happens.
    root
      .getLinkedRecord('objetItems', { input: { hasOwned: false, position } })
      ?.invalidateRecord();
    root.getLinkedRecord('objetThemes')?.invalidateRecord();
    root.getLinkedRecord('objetTheme', { id: themeId })?.invalidateRecord();
  },
} as const;

export const pushes = {
  PURCHASE_OBJET_ITEM: bought,
  PURCHASE_SPECIAL_OBJET_ITEM: bought,
} satisfies Pushes;
