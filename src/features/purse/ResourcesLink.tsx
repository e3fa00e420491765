import { useTranslation } from 'react-i18next';
import { TextButton } from '#/ui/buttons/TextButton';

/** Stands below an offer that costs too much. The page knows its own way to the shop's resources. */
export function ResourcesLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TextButton
      title={t('purchase.goExchangePage')}
      textVariant="body1Regular"
      onPress={onPress}
      style={styles.link}
    />
  );
}

const styles = { link: { marginTop: 16 } } as const;
