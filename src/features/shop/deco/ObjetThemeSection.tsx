import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ObjetThemesQuery } from '#/__generated__/ObjetThemesQuery.graphql';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { CardGrid } from '#/features/shop/CardGrid';
import { ListTitle } from '#/features/shop/ListTitle';
import { objetThemesQuery } from '#/operations/objet/Objet';
import { googleAnalytics } from '#/platform/analytics';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { ObjetProgressBox } from './ObjetProgressBox';
import { ObjetTutorialPopup } from './ObjetTutorialPopup';

export function ObjetThemeSection() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const premium = useGlobalStore((state) => state.isPremiumCouple);
  const { objetThemes } = useLazyLoadQuery<ObjetThemesQuery>(objetThemesQuery, {});
  const [isTutorialVisible, setIsTutorialVisible] = useState(false);

  const openTheme = (id: string, title: string) => {
    googleAnalytics.logEvent(ANALYTICS.petSpace_theme_press, { title, premium });
    navigation.navigate(ScreenName.OBJET_SHOP_PAGE, { id });
  };
  return (
    <>
      <ListTitle
        title={t('sp1101.petSpaceSectionItem')}
        renderRightElement={() => (
          <IconButton
            source={ICONS.INFO}
            aria-label={t('objet.petSpaceTutorialModalTitle')}
            onPress={() => setIsTutorialVisible(true)}
          />
        )}
        style={styles.title}
      />
      <CardGrid style={styles.cards}>
        {objetThemes?.edges.map(
          ({ node }) =>
            node && (
              <ObjetProgressBox
                key={node.id}
                shopObjetFragmentKey={node}
                onPress={() => openTheme(node.id, node.title)}
              />
            ),
        )}
      </CardGrid>
      <ObjetTutorialPopup
        isVisible={isTutorialVisible}
        onPressConfirm={() => setIsTutorialVisible(false)}
      />
    </>
  );
}

const styles = { title: { marginTop: 10, marginBottom: 2 }, cards: { rowGap: 9 } } as const;
