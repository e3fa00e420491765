import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { SubHeader } from '../../ui/headers/SubHeader';
import { ICONS } from '../../ui/pictures/icons';
import { Typography } from '../../ui/text/Typography';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';

/** PET_SKIN_SHOP_PAGE is "Pet skin shop". */
const readableName = (routeName: string) => {
  const words = routeName
    .replace(/_(PAGE|STACK|TAB)$/, '')
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Stands in for a page that isn't built yet. */
export function PageToCome() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const back = navigation.canGoBack()
    ? { leftIcon: ICONS.BACK, onPressLeft: () => navigation.goBack() }
    : {};

  return (
    <BackgroundImageView>
      <SubHeader title={readableName(name)} {...back} />
      <View style={styles.body}>
        <Typography variant="body1Regular">{readableName(name)}</Typography>
      </View>
    </BackgroundImageView>
  );
}

const styles = {
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
} as const;
