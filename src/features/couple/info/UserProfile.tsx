/*
 * Lays out one name tag: nickname, then birthday and blood type on one line, then how the person
 * signs in. The texts arrive ready to show, so the fallbacks for missing values are up to the
 * caller. The sign-in line and the edit button appear only when their props are given, which is
 * how one component serves both the user and the partner.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/couple';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { BloodType } from './BloodType';

type Props = {
  /**
   * Cut off at one line, so a long nickname cannot push the facts down.
   */
  nickname: string;
  /**
   * Already formatted, such as 2024.01.31, or '-' where there is none.
   */
  birthday: string;
  /**
   * The bare type or '-'; BloodType puts it into its translated label.
   */
  bloodType: string;
  /** How they sign in. */
  loginType?: string;
  /** Changes the profile. */
  onPress?: () => void;
};

/** One partner's name tag. */
export function UserProfile({ nickname, birthday, bloodType, loginType, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // Japanese sets both the birthday and the blood type at size 12, so the flag is passed on to
  // BloodType to keep the two alike.
  const isLocaleJa = useGlobalStore((state) => state.coupleLocale === 'ja');

  // The tag picture comes first and fills the view absolutely, so the texts and the button are
  // drawn over it.
  return (
    <View style={styles.tag}>
      <Picture
        source={IMAGES.NAME_TAG}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      <View style={styles.texts}>
        <Typography variant="username1" textAlign="left" numberOfLines={1}>
          {nickname}
        </Typography>
        <View style={styles.facts}>
          <Typography
            variant="body2Bold"
            textAlign="left"
            numberOfLines={1}
            style={[styles.birthday, isLocaleJa && styles.small]}
          >
            {birthday}
          </Typography>
          <BloodType bloodType={bloodType} isLocaleJa={isLocaleJa} />
        </View>
        {loginType ? (
          <Typography variant="body3Regular" textAlign="left" style={{ color: colors.mono500 }}>
            {loginType}
          </Typography>
        ) : null}
      </View>
      {onPress && (
        <Touchable onPress={onPress} activeOpacity={0.7} hitSlop={12}>
          <Typography variant="body2Bold" style={{ color: colors.mono500 }}>
            {t('common.edit')}
          </Typography>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The fixed height of 96 is what Profiles bases the positions of its thread and hearts on. The
 * birthday's minimum width keeps a short value such as '-' from pulling the separator to the left.
 */
const styles = {
  tag: {
    height: 96,
    flexDirection: 'row',
    paddingLeft: 38,
    paddingRight: 18,
    paddingTop: 12,
  },
  face: { width: '100%', height: '100%' },
  texts: { flex: 1 },
  facts: { flexDirection: 'row', alignItems: 'center' },
  birthday: { minWidth: 71 },
  small: { fontSize: 12 },
} as const;
