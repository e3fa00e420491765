import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TextKey } from '#/locales/i18n';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Picture } from '#/ui/views/Picture';

/** Stands in for a page that isn't built yet. */
export function PageToCome({ title }: { title: TextKey }) {
  const { t } = useTranslation();
  const navigation = useNavigation();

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
          {t(title)}
        </Typography>
        <Typography variant="body1Regular">{t('app.pageToCome')}</Typography>
      </View>
    </BackgroundImageView>
  );
}

const styles = {
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 40,
    paddingBottom: 88,
  },
  picture: { width: 110, height: 110 },
} as const;
