/*
 * Draws a group's title as a heading, also for screen readers, in a row of fixed height.
 */
import { View } from 'react-native';
import type { LanguageCode } from '#/locales/i18n';
import { Typography } from '#/ui/text/Typography';
import { useBoldLook } from './useBoldLook';

type Props = { title: string; locale?: LanguageCode };

/** The heading of a group of rows. */
export function ListCell({ title, locale }: Props) {
  // Undefined for languages other than 'ja' and 'tw', and then the larger size is left out too: 16
  // only comes together with the lighter weight.
  const boldLook = useBoldLook(locale);
  return (
    <View style={styles.row}>
      <Typography
        variant="body1Bold"
        textAlign="left"
        numberOfLines={2}
        role="heading"
        style={[boldLook, boldLook && styles.larger]}
      >
        {title}
      </Typography>
    </View>
  );
}

const styles = {
  row: { height: 40, marginTop: 10, paddingLeft: 24, justifyContent: 'center' },
  larger: { fontSize: 16 },
} as const;
