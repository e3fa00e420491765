import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { ObjetItemConditionFragment$key } from '../../../__generated__/ObjetItemConditionFragment.graphql';
import { useGlobalStore } from '../../../app/session/useGlobalStore';
import { objetItemConditionFragment } from '../../../operations/objet/Objet';
import { LongList } from '../../../ui/lists/LongList';
import { getRelativeSize } from '../../../ui/theme/getRelativeSize';
import { useRelativeSize } from '../../../ui/theme/useRelativeSize';
import { ObjetItemBoxOrganizer } from './ObjetItemBoxOrganizer';
import { ObjetSpecialItemBoxOrganizer } from './ObjetSpecialItemBoxOrganizer';
import type { ObjetTheme } from './themeModel';

/** Everything that a theme has, four to a row. */
export function ObjetListTabOrganizer({ theme }: { theme: ObjetTheme }) {
  const { scale } = useRelativeSize();
  return (
    <LongList
      data={theme.items}
      numColumns={4}
      showsVerticalScrollIndicator={false}
      bounces={false}
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={{ paddingTop: 12, paddingBottom: getRelativeSize(110, scale) }}
      renderItem={({ item }) => <ObjetCell item={item} eventType={theme.eventType} />}
    />
  );
}

type CellProps = { item: ObjetItemConditionFragment$key; eventType: string };

function ObjetCell({ item, eventType }: CellProps) {
  const { scale } = useRelativeSize();
  const isPremium = useGlobalStore((state) => state.isPremiumCouple);
  const objet = useFragment(objetItemConditionFragment, item);
  const gold = {
    isPremium,
    isGoldLabelVisible: eventType === 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD',
  };
  return (
    <View style={[styles.cell, { marginBottom: getRelativeSize(6, scale) }]}>
      {objet.position === 'SPECIAL' ? (
        <ObjetSpecialItemBoxOrganizer fragmentKey={objet} {...gold} />
      ) : (
        <ObjetItemBoxOrganizer objetFragmentKey={objet} eventType={eventType} {...gold} />
      )}
    </View>
  );
}

const styles = { cell: { alignItems: 'center' } } as const;
