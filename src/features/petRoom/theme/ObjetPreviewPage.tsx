/*
 * Shows a room furnished with the items of one theme, and a text with the theme's title. The theme
 * is read from the store alone, so this page depends on the same query having been loaded for the
 * same id before it opens.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ObjetThemeQuery } from '#/__generated__/ObjetThemeQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { objetThemeQuery } from '#/operations/objet/Objet';
import { LeavablePage } from '#/ui/views/LeavablePage';

/** The room with everything that a theme has. */
export function ObjetPreviewPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Where the device has no inset at the bottom, 20 is used instead: 34 stays 34, while 0 becomes
  // 20.
  const { bottom } = useSafeAreaInsets();
  const { objetThemeId: id } = usePageParams(ScreenName.OBJET_PREVIEW_PAGE);
  // The theme's page lies below and has loaded it.
  const { objetTheme } = useLazyLoadQuery<ObjetThemeQuery>(
    objetThemeQuery,
    { id },
    { fetchPolicy: 'store-only' },
  );
  // Nothing is fetched here, so a theme that isn't in the store also ends in this error, not in an
  // empty room.
  if (!objetTheme) throw new Error('There is no such theme');
  // Only places for which the theme has an item get an entry, unlike roomPositions, which lists
  // every place and fills the gaps with null.
  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      <View style={[styles.room, { bottom: bottom || 20 }]}>
        <PetSpace
          fragmentKeys={objetTheme.items.map((item) => ({
            position: item.position,
            fragmentKey: item,
          }))}
        >
          <PetSpace.BottomTextBoxContainer>
            <PetSpace.BottomTextBox
              disabled
              text={t('objet.previewDesc', { title: objetTheme.title })}
            />
          </PetSpace.BottomTextBoxContainer>
        </PetSpace>
      </View>
    </LeavablePage>
  );
}

/**
 * Stretches the room across the full width; the distance from the bottom is added on rendering,
 * once the inset is known.
 */
const styles = { room: { position: 'absolute', left: 0, right: 0 } } as const;
