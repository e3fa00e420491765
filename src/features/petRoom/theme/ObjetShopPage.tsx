/*
 * Loads one theme by the id in the route and draws its shop page: an example picture, two tabs and
 * a gold offer. The loading is split in two: LoadedTheme gets a query reference, and
 * ThemeOrganizer reads the data behind it, so a read that suspends shows the skeleton while the
 * purse header stays in place. The tab titles and the swiped pages share one index, which also
 * goes into the page-view event.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type PreloadedQuery,
  usePreloadedQuery,
  useRelayEnvironment,
  useSubscribeToInvalidationState,
} from 'react-relay';
import type { ObjetThemeQuery } from '#/__generated__/ObjetThemeQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { reloadTheme } from '#/features/petRoom/reloadTheme';
import { GoldOffer } from '#/features/purse/GoldOffer';
import { PurseHeader } from '#/features/purse/PurseHeader';
import { RewardAdOrganizer } from '#/features/rewards/RewardAdOrganizer';
import { objetThemeQuery } from '#/operations/objet/Objet';
import { SwipedTabs } from '#/ui/pager/SwipedTabs';
import { TabTitles } from '#/ui/pager/TabTitles';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { plainIdOf } from '#/utils/plainIdOf';
import { ObjetListTabOrganizer } from './ObjetListTabOrganizer';
import { ObjetThemeInfoTab } from './ObjetThemeInfoTab';
import { ThemeExampleView } from './ThemeExampleView';
import { ThemeSkeleton } from './ThemeSkeleton';

/** One theme of furniture: a look into its room, its things and its story. */
export function ObjetShopPage() {
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <PurseHeader />
      <SuspenseOrganizer fallback={<ThemeSkeleton />}>
        <LoadedTheme />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

function LoadedTheme() {
  const { id } = usePageParams(ScreenName.OBJET_SHOP_PAGE);
  useCouple();
  const theme = useLoadedQuery<ObjetThemeQuery>(objetThemeQuery, { id });
  // Without a reference nothing is drawn here. ThemeOrganizer needs one that exists, because
  // usePreloadedQuery can't read from null.
  return theme && <ThemeOrganizer objetThemeQueryRef={theme} />;
}

type Props = { objetThemeQueryRef: PreloadedQuery<ObjetThemeQuery> };

function ThemeOrganizer({ objetThemeQueryRef }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const environment = useRelayEnvironment();
  const { objetTheme } = usePreloadedQuery<ObjetThemeQuery>(objetThemeQuery, objetThemeQueryRef);
  // A null theme is raised as an error during render, so the code below can rely on its fields.
  // The hooks that follow are not skipped by this, since a throw ends the whole render.
  if (!objetTheme) throw new Error('There is no such theme');
  const { id } = objetTheme;

  // The partner has bought something of it.
  useSubscribeToInvalidationState([id], () => reloadTheme(environment, id));

  // Both TabTitles and SwipedTabs set this index and are drawn from it, so a tap and a swipe stay
  // in step. 0 is the list of things, 1 the theme's story.
  const [index, setIndex] = useState(0);
  useEffect(() => {
    // Runs on the first draw with tap_type 0, then again whenever the tab or the theme changes.
    track(EventKey.OBJET_SHOP_PAGEVIEW, { tap_type: index, theme_id: plainIdOf(id) });
  }, [index, id]);

  return (
    <>
      <RewardAdOrganizer currentScreen="ObjetShopPage" />
      <ThemeExampleView
        theme={objetTheme}
        onPress={() => navigation.navigate(ScreenName.OBJET_PREVIEW_PAGE, { objetThemeId: id })}
      />
      <TabTitles
        titles={[t('objet.objetItem'), t('objet.objetInfo')]}
        textSize="body1"
        index={index}
        onTurn={setIndex}
      />
      <SwipedTabs index={index} onTurn={setIndex}>
        <ObjetListTabOrganizer theme={objetTheme} />
        <ObjetThemeInfoTab theme={objetTheme} />
      </SwipedTabs>
      <GoldOffer />
    </>
  );
}
