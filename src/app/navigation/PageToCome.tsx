/*
 * Shows a placeholder with a header, a picture and a title, which comes from the route's
 * parameters or else from the route's name. The back button appears only when there is a page to
 * go back to.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { SubHeader } from '../../ui/headers/SubHeader';
import { ICONS } from '../../ui/pictures/icons';
import { IMAGES } from '../../ui/pictures/images';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { Typography } from '../../ui/text/Typography';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';
import { Picture } from '../../ui/views/Picture';

/** PET_SKIN_SHOP_PAGE is "Pet skin shop". */
const readableName = (routeName: string) => {
  // PET_SKIN_SHOP_PAGE loses its ending, turns into "pet skin shop" and gets its first letter
  // raised. One ending is dropped, and only at the end of the name, so MAIN_TAB gives "Main".
  const words = routeName
    .replace(/_(PAGE|STACK|TAB)$/, '')
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Stands in for a page that isn't built yet. */
export function PageToCome() {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  // The name steps in only when the title is undefined; an empty title stays empty. Routes without
  // parameters are read as an empty object.
  const { title = readableName(name) } = (params ?? {}) as { title?: string };

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        leftIcon={navigation.canGoBack() ? ICONS.BACK : undefined}
        onPressLeft={() => navigation.goBack()}
      />
      <View style={styles.body}>
        <Picture source={IMAGES.EMOTION_BASIC} style={styles.picture} />
        <Typography variant="title1Bold" role="heading">
          {title}
        </Typography>
      </View>
    </BackgroundImageView>
  );
}

const styles = {
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingBottom: 88 },
  picture: { width: 110, height: 110 },
} as const;
