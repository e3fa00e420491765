import { type ImageSourcePropType, type TextStyle, View } from 'react-native';
import type { LanguageCode } from '#/locales/i18n';
import { useBoldLook } from '#/ui/rows/useBoldLook';
import { TextLines } from '#/ui/text/TextLines';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = {
  icon: ImageSourcePropType;
  tintColor?: string;
  title: string;
  description: string;
  locale: LanguageCode;
};

/** The texts break their lines for a common phone. On narrow ones that leaves single words, so only points begin anew. */
const flow = (text: string, joint: string) => text.replace(/\s*\n(?!- )/g, joint);

/** One thing that gold brings. */
export function IconButtonListItem({ icon, tintColor, title, description, locale }: Props) {
  const { colors } = usePairloTheme().theme.main;
  const boldLook = useBoldLook(locale);
  const usesBlanks = locale !== 'ja' && locale !== 'tw';
  return (
    <View style={styles.row}>
      <Picture source={icon} tintColor={tintColor} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <Typography variant="body1Bold" textAlign="left" numberOfLines={2} style={boldLook}>
          {title}
        </Typography>
        <TextLines
          variant="body2Regular"
          textAlign="left"
          style={[styles.description, { color: colors.mono700 }]}
        >
          {flow(description, usesBlanks ? ' ' : '')}
        </TextLines>
      </View>
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', gap: 14 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1 },
  description: { lineHeight: 19, textWrap: 'balance' } as TextStyle,
} as const;
