import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';

/** Still to come. */
export function MineralTabOrganizer() {
  const { t } = useTranslation();
  return (
    <View style={styles.tab}>
      <Typography variant="title1Bold" role="heading">
        {t('cashShop.cashTab')}
      </Typography>
      <Typography variant="body1Regular">{t('app.pageToCome')}</Typography>
    </View>
  );
}

const styles = {
  tab: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 40, paddingBottom: 120 },
} as const;
