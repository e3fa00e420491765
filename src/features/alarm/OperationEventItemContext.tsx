import { format } from 'date-fns/format';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

export type Gift = { readonly id: string; readonly title: string; readonly availableTo: string };

/** A gift that waits. */
export function OperationEventItemContext({ data, onPress }: { data: Gift; onPress: () => void }) {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;
  const endDate = format(new Date(data.availableTo), 'yyyy.MM.dd');
  return (
    <View style={styles.row}>
      <Picture source={ICONS.NEW_GIFT} style={styles.icon} />
      <View style={styles.texts}>
        <Typography variant="body1Bold" textAlign="left" numberOfLines={2}>
          {data.title}
        </Typography>
        <Typography
          variant="body3Regular"
          textAlign="left"
          numberOfLines={2}
          style={{ color: mono500 }}
        >
          {t('broadItem.itemAvailableTo', { endDate })}
        </Typography>
      </View>
      <Button
        size="medium"
        title={t('broadItem.receiveItemButton')}
        width={78}
        height={36}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}

const styles = {
  row: {
    flexDirection: 'row',
    minHeight: 50,
    marginHorizontal: 16,
    marginTop: 10,
    marginBottom: 15,
  },
  icon: { width: 24, height: 24, marginTop: 2 },
  texts: { flex: 1, marginHorizontal: 10, gap: 3 },
  button: { marginTop: 6 },
} as const;
