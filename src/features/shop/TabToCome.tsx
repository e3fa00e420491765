import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TextKey } from '../../locales/i18n';
import { Typography } from '../../ui/text/Typography';

/** Stands in for a tab that isn't built yet. */
export function TabToCome({ title }: { title: TextKey }) {
  const { t } = useTranslation();
  return (
    <View style={styles.tab}>
      <Typography variant="title1Bold" role="heading">
        {t(title)}
      </Typography>
      <Typography variant="body1Regular">{t('app.pageToCome')}</Typography>
    </View>
  );
}

const styles = {
  tab: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 40, paddingBottom: 120 },
} as const;
