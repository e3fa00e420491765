import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetSkinBundleListFragment$key } from '#/__generated__/PetSkinBundleListFragment.graphql';
import { ShopLabel } from '#/features/purse/ShopLabel';
import { useSaleLabel } from '#/features/purse/useSaleLabel';
import { petSkinBundleListFragment } from '#/operations/petSkinBundle/PetSkinBundle';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/petSkins';
import { Typography } from '#/ui/text/Typography';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';
import { stringUtil } from '#/utils/stringUtil';

type Props = {
  fragmentKey: PetSkinBundleListFragment$key;
  onPress: (id: string) => void;
  style?: StyleProp<ViewStyle>;
};

export function PetSkinBundleBanner({ fragmentKey, onPress, style }: Props) {
  const sized = useSized();
  const bundle = useFragment(petSkinBundleListFragment, fragmentKey);
  const label = useSaleLabel({
    endsAt: bundle.saleEndAt,
    isLimited: bundle.eventType === 'LIMITED',
  });
  return (
    <Touchable
      onPress={() => onPress(bundle.id)}
      style={[styles.banner, { width: sized(360), height: sized(87) }, style]}
    >
      <Picture
        source={IMAGES.BACKGROUND_PETSKIN_BUNDLE_BANNER}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      <Picture
        source={{ uri: bundle.thumbnailImgUrl }}
        resizeMode="contain"
        style={[styles.picture, { width: sized(143), height: sized(90) }]}
      />
      <View style={[styles.texts, { width: sized(220) }]}>
        <Typography variant="body1Bold" shrinks textAlign="left" style={styles.title}>
          {bundle.title}
        </Typography>
        <Typography variant="body2Regular" shrinks textAlign="left" style={styles.description}>
          {stringUtil.sanitize(bundle.description)}
        </Typography>
      </View>
      {label && <ShopLabel value={label} style={styles.label} />}
    </Touchable>
  );
}

const styles = {
  banner: { justifyContent: 'center' },
  face: { width: '100%', height: '100%' },
  picture: { position: 'absolute', right: 10, bottom: 0 },
  texts: { marginTop: 6, marginLeft: 22 },
  title: { fontSize: 14 },
  description: { lineHeight: 20 },
  label: { position: 'absolute', top: -9, left: 15 },
} as const;
