/*
 * Shows a theme's story and, where they apply, its sale period and a note about gold, as cards in
 * a scrolling column. The event type comes from this tab's own fragment, while the end of the sale
 * comes from the theme passed in. Which cards appear follows from those two values.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useFragment } from 'react-relay';
import type { ObjetThemeInfoFragment$key } from '#/__generated__/ObjetThemeInfoFragment.graphql';
import { objetThemeInfoFragment } from '#/operations/objet/Objet';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { IconListItem } from '#/ui/rows/IconListItem';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { formatSaleEnd } from '#/utils/formatSaleEnd';
import { isLimited, type ObjetTheme } from './themeModel';

/** What a theme is about, and how long it is there. */
export function ObjetThemeInfoTab({ theme }: { theme: ObjetTheme }) {
  const { t } = useTranslation();
  const { eventType, description } = useFragment<ObjetThemeInfoFragment$key>(
    objetThemeInfoFragment,
    theme,
  );
  // A NORMAL theme gets the story card alone, even if it has an end date. A limited one adds the
  // sale card, provided availableTo is set. With LIMITED_AND_FREE_FOR_PAIRLO_GOLD and a date,
  // three cards appear; without the date, the story and the gold card remain.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      bounces={false}
      contentContainerStyle={styles.content}
    >
      <InfoCard
        icon={{ left: ICONS.THEME_STORY }}
        title={t('objet.themeStoryTitle')}
        desc={description}
      />
      {isLimited({ eventType }) && theme.availableTo && (
        <InfoCard
          icon={{ left: ICONS.CLOCK }}
          title={t('objet.salesInfoTitle')}
          desc={t('objet.salePeriod', { period: formatSaleEnd(theme.availableTo) })}
        />
      )}
      {eventType === 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD' && (
        <InfoCard
          icon={{ left: IMAGES.LABEL_GOLD }}
          title={t('objet.goldThemeInfoTitle')}
          desc={t('objet.goldThemeInfoDesc')}
        />
      )}
    </ScrollView>
  );
}

/**
 * Takes just the icon and the texts, so the cards share one size and look. They are disabled
 * because they inform and have no press of their own. The colours come from the theme and are
 * therefore added at render, not in the constant styles.
 */
function InfoCard(props: Pick<ComponentProps<typeof IconListItem>, 'icon' | 'title' | 'desc'>) {
  const { waitingFill, hairline } = usePairloTheme().theme.main.colors;
  return (
    <IconListItem
      {...props}
      disabled
      iconSize={32}
      descVariant="body3Regular"
      style={[styles.card, { backgroundColor: waitingFill, borderColor: hairline }]}
    />
  );
}

const styles = {
  content: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    paddingBottom: 110,
    paddingHorizontal: 10,
  },
  card: {
    width: '100%',
    maxWidth: 355,
    minHeight: 102,
    alignItems: 'flex-start',
    paddingVertical: 14,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
} as const;
