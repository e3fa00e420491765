import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { useFragment } from 'react-relay';
import type { ObjetThemeShopFragment$key } from '#/__generated__/ObjetThemeShopFragment.graphql';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { ShopLabel } from '#/features/purse/ShopLabel';
import { useSaleLabel } from '#/features/purse/useSaleLabel';
import { objetThemeShopFragment } from '#/operations/objet/Objet';
import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';
import { FullProgressBar } from './FullProgressBar';
import { ProgressBar } from './ProgressBar';

type Props = TouchableProps & {
  shopObjetFragmentKey: ObjetThemeShopFragment$key;
  styles?: { image?: StyleProp<ImageStyle> };
};

/** A theme of furniture, and how much of it the couple has. */
export function ObjetProgressBox({ shopObjetFragmentKey, styles: own, ...props }: Props) {
  const { main } = usePairloTheme().theme;
  const sized = useSized();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const theme = useFragment(objetThemeShopFragment, shopObjetFragmentKey);
  const { eventType, availableTo, items } = theme;

  const isLimited = eventType !== 'NORMAL';
  const label = useSaleLabel({ endsAt: isLimited ? availableTo : undefined, isLimited });
  const isGoldTheme = eventType === 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD';
  const owned = items.filter(({ hasOwned }) => hasOwned).length;
  const missing = items.length - owned;

  return (
    <Touchable {...props} style={{ width: sized(120), height: sized(150) }}>
      <Picture
        source={IMAGES.BACKGROUND_ITEM_BUTTON_BOX}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      <View style={styles.content}>
        <Picture
          source={{ uri: theme.thumbnailUrl }}
          style={own?.image ?? { width: sized(63), height: sized(63) }}
        />
        <Typography variant="itemBody" numberOfLines={1} style={styles.title}>
          {theme.title}
        </Typography>
        <View
          style={[
            styles.track,
            { width: sized(99), height: sized(18), backgroundColor: main.colors.bubbleLine },
          ]}
        >
          {missing <= 1 ? (
            <FullProgressBar isShowAnimation={missing === 1} />
          ) : (
            <ProgressBar count={owned} maxCount={items.length} />
          )}
        </View>
      </View>
      {isGoldTheme && (
        <Picture
          source={isPremiumCouple ? IMAGES.LABEL_FREE : IMAGES.LABEL_GOLD}
          style={[
            styles.gold,
            { top: isPremiumCouple ? 5 : 2, width: sized(32), height: sized(32) },
          ]}
        />
      )}
      {label && <ShopLabel value={label} style={styles.label} />}
    </Touchable>
  );
}

const styles = {
  face: { width: '100%', height: '100%' },
  content: { alignItems: 'center', paddingTop: 19 },
  title: { width: '100%', marginTop: 4, marginBottom: 7, paddingHorizontal: 6 },
  track: { borderRadius: 10, padding: 2 },
  gold: { position: 'absolute', right: 5 },
  label: { position: 'absolute', top: 0, left: 14 },
} as const;
