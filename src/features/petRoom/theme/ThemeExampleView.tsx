/*
 * Draws a theme's picture with a magnifier and, for a limited theme, a label on its corners, then
 * the title and the sale period below. The picture and both corner marks lie inside one Touchable,
 * so a press on either mark opens the preview as well. The title and the period lie outside it and
 * do not react.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ShopLabel } from '#/features/purse/ShopLabel';
import { Touchable } from '#/ui/buttons/Touchable';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';
import { formatSaleEnd } from '#/utils/formatSaleEnd';
import { isLimited, type ObjetTheme } from './themeModel';

type Props = { theme: ObjetTheme; onPress: () => void };

/** A look into the theme's room. A press opens all of it. */
export function ThemeExampleView({ theme, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const sized = useSized();
  const size = { width: sized(226), height: sized(124) };
  // One value serves as width, height and corner radius. A radius as long as the side is more than
  // the half needed, so the paper behind the icon becomes a circle.
  const glass = sized(32);
  const { title, imageUrl, availableTo } = theme;
  // The period needs both a limited theme and an end date. A NORMAL theme with a date and a
  // limited one without a date both read shop.noPeriod, though the latter still carries the
  // limited label.
  return (
    <View style={styles.box}>
      <Touchable
        activeOpacity={0.7}
        aria-label={t('objet.previewDesc', { title })}
        onPress={onPress}
      >
        <Picture source={{ uri: imageUrl }} resizeMode="contain" style={size} />
        <View style={[styles.glass, { borderRadius: glass, backgroundColor: colors.paper }]}>
          <Picture source={ICONS.SEARCH} style={{ width: glass, height: glass }} />
        </View>
        {isLimited(theme) && (
          <View style={styles.label}>
            <ShopLabel value={{ type: 'limited' }} />
          </View>
        )}
      </Touchable>
      <Typography variant="body1Bold" role="heading" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body3Bold" style={{ color: colors.mono600 }}>
        {isLimited(theme) && availableTo
          ? t('objet.themeThumbnailDesc', { period: formatSaleEnd(availableTo) })
          : t('shop.noPeriod')}
      </Typography>
    </View>
  );
}

const styles = {
  box: { alignItems: 'center', paddingTop: 8, paddingBottom: 12 },
  glass: { position: 'absolute', right: -8, bottom: -8 },
  label: { position: 'absolute', left: -6, bottom: -6 },
  title: { marginTop: 8 },
} as const;
