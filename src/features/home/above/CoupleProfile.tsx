/*
 * Shows the nicknames of both partners with a heart between them, in colours that follow the
 * status of the couple. The same content is put either into a plain row or, if onPress is given,
 * into a touchable one. Before the two connect, the partner's side is greyed and underlined to
 * suggest the press.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import { couple_MeAndPartnerFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { Touchable } from '#/ui/buttons/Touchable';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';
import { Picture } from '#/ui/views/Picture';

type Props = {
  fragmentKey: Couple_MeAndPartnerFragment$key;
  /** Counts only until the two connect. */
  onPress?: () => void;
  iconSize?: number;
  /** Keeps the heart in the middle, however long the names are. */
  isCenter?: boolean;
  nicknameVariant?: TypographyVariant;
  style?: StyleProp<ViewStyle>;
};

/** Who belongs together: two nicknames and a heart. */
export function CoupleProfile({
  fragmentKey,
  onPress,
  iconSize = 12,
  isCenter = false,
  nicknameVariant = 'username2',
  style,
}: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const { status, me, partner } = useFragment(couple_MeAndPartnerFragment, fragmentKey);
  // These two are not opposites: with a status that is neither, the heart and the partner are
  // grey, but there is no underline and the press is off.
  const isConnected = status === 'CONNECTED';
  const isWaiting = status === 'BEFORE_CONNECT';
  // False adds no style. With isCenter, both sides get flex 1 and so equal widths, which puts the
  // heart in the middle.
  const side = isCenter && styles.side;

  // A missing or empty nickname of the partner falls back to 'user.noPartner'; one's own name has
  // no such fallback.
  const names = (
    <>
      <Typography
        variant={nicknameVariant}
        numberOfLines={1}
        textAlign="right"
        style={[styles.name, side]}
      >
        {getNickname(me)}
      </Typography>
      <Picture
        source={ICONS.HEART}
        tintColor={isConnected ? colors.main700 : colors.mono500}
        style={{ width: iconSize, height: iconSize }}
      />
      <View style={[styles.name, side]}>
        <Typography
          variant={nicknameVariant}
          numberOfLines={1}
          textAlign="left"
          style={[
            styles.partner,
            !isConnected && { color: colors.mono500 },
            isWaiting && { borderBottomWidth: 1, borderBottomColor: colors.mono500 },
          ]}
        >
          {getNickname(partner) || t('user.noPartner')}
        </Typography>
      </View>
    </>
  );
  // Without a handler the row is no button at all, rather than a disabled one.
  if (!onPress) return <View style={[styles.row, style]}>{names}</View>;
  return (
    <Touchable onPress={onPress} disabled={!isWaiting} hitSlop={10} style={[styles.row, style]}>
      {names}
    </Touchable>
  );
}

/**
 * Long names shrink to one line instead of pushing the heart out. The row is 34 high, and the
 * hitSlop of 10 on each side makes 54 of it for a finger.
 */
const styles = {
  row: { height: 34, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 7 },
  name: { flexShrink: 1 },
  side: { flex: 1 },
  // The line below it is as long as the name.
  partner: { alignSelf: 'flex-start' },
} as const;
